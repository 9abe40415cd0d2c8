/*
 * Builds what a single sign-on needs: the client data of a market or test environment, and from it
 * the address that the login browser opens. The token exchange uses the same client data and
 * redirect address.
 */
import { settings } from '@/platform/settings';
import { getMarket, getTestVortaSSOUrl } from '@/store/environment';

import { DEFAULT_CODE_CHALLENGE_METHOD, getLoginState, getPkceData } from './pkce';

export const DEEP_LINK_REDIRECT = 'kelvora://callback';

export interface SSOChoice {
  countryCode: string;
  isTestVorta: boolean;
  testVortaName: string;
}

/** The market's single sign-on client; candidate shares it with production. */
export async function getSSOConnectionDataByCountryCode({
  countryCode,
  isTestVorta,
  testVortaName,
}: SSOChoice) {
  const { ssoClientId, ssoClientSecret, ssoEndpoint } = getMarket(countryCode).env.production;
  if (!isTestVorta) {
    return { clientId: ssoClientId, clientSecret: ssoClientSecret, uri: ssoEndpoint };
  }
  const { testEnvironments } = settings;
  // Each setting is a pattern for the market's client id: 'test-{id}' with 'abc' gives 'test-abc'.
  // If the result is empty, the market's own value is used.
  return {
    clientId: testEnvironments.ssoClientId.replace('{id}', ssoClientId) || ssoClientId,
    clientSecret: testEnvironments.ssoClientSecret.replace('{id}', ssoClientId) || ssoClientSecret,
    uri: await getTestVortaSSOUrl(testVortaName),
  };
}

/** The address for the login browser: it ends any earlier session, then asks for the login. */
export async function getSSOConnectionData(choice: SSOChoice) {
  const { clientId, uri } = await getSSOConnectionDataByCountryCode(choice);
  // The exchange later reads this pair from the cache, since its verifier must match the challenge
  // sent here.
  const pair = await getPkceData();
  const authorization = `${uri}/oauth/v2/auth?${[
    `client_id=${clientId}`,
    `redirect_uri=${DEEP_LINK_REDIRECT}`,
    'response_type=code',
    'scope=client',
    `state=${getLoginState(pair)}`,
    'mobile-app=true',
    `code_challenge=${pair.pkceCodeChallenge}`,
    `code_challenge_method=${DEFAULT_CODE_CHALLENGE_METHOD}`,
  ].join('&')}`;
  // Encoded as a whole, or its own '&' would end the logout's parameter.
  return { mainUri: `${uri}/logout?redirect_uri=${encodeURIComponent(authorization)}` };
}

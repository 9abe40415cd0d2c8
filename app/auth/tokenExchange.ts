/*
 * Exchanges a browser code, a QR token or a refresh token for a new token set, and is the one path
 * for logins and refreshes here. The code type decides the grant type, the name of the field that
 * carries the code and the tracking label. State changes only after an access token has arrived;
 * until then a failure leaves the old set in place.
 */
import { trackEvent } from '@/analytics';
import { SSO_TOKEN_PATH, TOKEN_TYPE } from '@/core/session/constants';
import { setIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { setLocalStorageTokens } from '@/core/session/storedTokens';
import { getStateAuthTokens, setStateAuthTokens } from '@/core/session/tokens';
import { getStoreClient } from '@/store';
import { GET_SSO_ACCESS_TOKEN } from '@/store/auth/queries';
import { handleUnreadableAnswer } from '@/store/response/unreadableAnswer';

import { CODE_TYPE, type CodeType, VALUES_FOR_CODE_TYPE } from './codeTypes';
import { readEnvironmentChoice } from './environmentChoice';
import { getPkceData } from './pkce';
import { DEEP_LINK_REDIRECT, getSSOConnectionDataByCountryCode } from './ssoConnection';

/** Exchanges a code for a token set, which is stored before it is used. */
export async function handleSSOToken({ codeType, code }: { codeType: CodeType; code: string }) {
  const client = await getStoreClient();
  const choice = readEnvironmentChoice();
  const { clientId, clientSecret } = await getSSOConnectionDataByCountryCode(choice);
  // Takes the verifier from the cache only: a newly made one could not match the challenge that
  // the login was begun with.
  const { pkceCodeVerifier } = await getPkceData({ cacheOnly: true });
  const { grantType, codeKey, label } = VALUES_FOR_CODE_TYPE[codeType];
  const { data } = await client.query({
    query: GET_SSO_ACCESS_TOKEN,
    variables: {
      input: {
        client_id: clientId,
        client_secret: clientSecret,
        grant_type: grantType,
        [codeKey]: code,
        redirect_uri: DEEP_LINK_REDIRECT,
        code_verifier: pkceCodeVerifier,
      },
    },
    fetchPolicy: 'no-cache',
    // Each code is good for one request.
    context: { isChange: true },
  });

  const accessToken = data?.tokens?.access_token;
  // An answer can succeed and still hold no token; it is then thrown as an unreadable one.
  if (!accessToken) {
    const failure = new Error('The single sign-on server gave no access token');
    throw handleUnreadableAnswer({ url: SSO_TOKEN_PATH, status: 200 }, failure);
  }
  // A server that doesn't renew the refresh token expects the old one again.
  const kept = codeType === CODE_TYPE.refreshToken ? code : undefined;
  const tokens = {
    accessToken,
    refreshToken: data.tokens.refresh_token || kept,
    tokenType: TOKEN_TYPE,
  };
  // If storing fails, the set in use and the expired flag stay as they were.
  await setLocalStorageTokens(tokens);
  setStateAuthTokens(tokens);
  setIsAccessTokenExpired(false);
  trackEvent('dappAuth', 'login', { label });
  return { token: accessToken };
}

/**
 * Does nothing without a refresh token, and a failed exchange rejects to the caller.
 */
export async function handleRefreshToken() {
  const { refreshToken } = getStateAuthTokens();
  if (refreshToken) await handleSSOToken({ codeType: CODE_TYPE.refreshToken, code: refreshToken });
}

import { getStoreClient } from '@/store';
import { GET_PKCE_DATA, GET_SSO_ACCESS_TOKEN } from '@/store/auth/queries';
import { GET_ENVIRONMENT_PROPERTIES } from '@/store/general/queries';

import { type CodeType, VALUES_FOR_CODE_TYPE } from './codeTypes';
import { TOKEN_TYPE } from './constants';
import { setIsAccessTokenExpired } from './expiredFlag';
import {
  DEEP_LINK_REDIRECT,
  type EnvironmentChoice,
  getSSOConnectionDataByCountryCode,
} from './ssoConnection';
import { writeStoredTokens } from './storedTokens';
import { getStateAuthTokens, setStateAuthTokens } from './tokens';

/** Exchanges a code for a token set, which is stored before it is used. */
export async function handleSSOToken({ codeType, code }: { codeType: CodeType; code: string }) {
  const client = await getStoreClient();
  const choice = client.readQuery({ query: GET_ENVIRONMENT_PROPERTIES }) as EnvironmentChoice;
  const { clientId, clientSecret } = await getSSOConnectionDataByCountryCode(choice);
  const { grantType, codeKey } = VALUES_FOR_CODE_TYPE[codeType];
  const { data } = await client.query({
    query: GET_SSO_ACCESS_TOKEN,
    variables: {
      input: {
        client_id: clientId,
        client_secret: clientSecret,
        grant_type: grantType,
        [codeKey]: code,
        redirect_uri: DEEP_LINK_REDIRECT,
        code_verifier: client.readQuery({ query: GET_PKCE_DATA })?.pkceCodeVerifier ?? '',
      },
    },
    fetchPolicy: 'no-cache',
  });

  const accessToken = data?.tokens.access_token;
  if (!accessToken) throw new Error('The single sign-on server gave no access token');
  const refreshToken = data.tokens.refresh_token ?? getStateAuthTokens().refreshToken;
  const tokens = { accessToken, refreshToken, tokenType: TOKEN_TYPE };
  writeStoredTokens(tokens);
  setStateAuthTokens(tokens);
  setIsAccessTokenExpired(false);
  return { token: accessToken };
}

/*
 * Logs in within a single call: the in-app browser's result carries the redirect, so no link
 * listener is needed. signIn reads the chosen environment from the store, opens the login page and
 * exchanges the code for tokens; useLogin adds the loading state and moves to the logged-in
 * screens.
 */
import { useState } from 'react';

import { authBrowser } from '@/platform/authBrowser';
import { resetScreen } from '@/shell/navigation';
import { LOGGED_IN_SCREEN_STACK_KEY } from '@/shell/screenKeys';
import { getStoreClient } from '@/store';
import { SET_PKCE_DATA } from '@/store/auth/mutations';
import { GET_ENVIRONMENT_PROPERTIES } from '@/store/general/queries';

import { CODE_TYPE } from '../codeTypes';
import { DEEP_LINK_REDIRECT, type EnvironmentChoice, getSSOConnectionData } from '../ssoConnection';
import { handleSSOToken } from '../tokenExchange';

/** The code of a redirect that belongs to this login, or nothing. */
export function readAuthorizationCode(url: string, state: string): string | undefined {
  // With the state "xyz", a redirect ending in "?code=abc&state=xyz" gives "abc"; another state,
  // or none, gives nothing.
  const [address, query = ''] = url.split('?');
  const parameters = new URLSearchParams(query);
  if (address !== DEEP_LINK_REDIRECT || parameters.get('state') !== state) return undefined;
  return parameters.get('code') ?? undefined;
}

async function signIn() {
  const client = await getStoreClient();
  const choice = client.readQuery({ query: GET_ENVIRONMENT_PROPERTIES }) as EnvironmentChoice;
  const { mainUri, state, pkceCodeVerifier, pkceCodeChallenge } =
    await getSSOConnectionData(choice);
  // Stored before the page opens, because the exchange below is handed only the code and not the
  // verifier.
  await client.mutate({
    mutation: SET_PKCE_DATA,
    variables: { pkceCodeVerifier, pkceCodeChallenge },
  });
  const result = await authBrowser.openAuth(mainUri, DEEP_LINK_REDIRECT);
  const code = result.type === 'success' && readAuthorizationCode(result.url, state);
  // A closed page and a redirect without a fitting code both end quietly, without an error.
  if (!code) return false;
  await handleSSOToken({ codeType: CODE_TYPE.authorizationCode, code });
  return true;
}

export function useLogin() {
  const [isLoading, setIsLoading] = useState(false);

  const onLogin = async () => {
    setIsLoading(true);
    try {
      if (await signIn()) resetScreen(LOGGED_IN_SCREEN_STACK_KEY);
    } finally {
      setIsLoading(false);
    }
  };

  return { isLoading, onLogin };
}

import { useEffect, useState } from 'react';

import { onLink } from '@/platform/links';
import { useQuery } from '@/store';
import { GET_ENVIRONMENT_PROPERTIES } from '@/store/general/queries';

import {
  type EnvironmentChoice,
  saveEnvironmentChoice,
  toEnvironmentChoice,
} from '../environmentChoice';
import { PROVIDER_KEYS } from '../session/providers';
import { useAuth } from '../session/useAuth';
import { onLogin } from './openLoginPage';
import { onRedirect } from './redirect';

export function useLoginScreen() {
  // The requests read the same fields, so what the screen shows is where the login goes.
  const { data } = useQuery(GET_ENVIRONMENT_PROPERTIES, { fetchPolicy: 'cache-only' });
  const choice = toEnvironmentChoice(data as Partial<EnvironmentChoice>);
  const { loginAction, loading } = useAuth(PROVIDER_KEYS.ssoAuthToken);
  const [isLoading, setLoadingState] = useState(false);
  const [isInSystemBrowser, setIsInSystemBrowser] = useState(false);

  const handleRedirect = ({ url }: { url: string }) =>
    onRedirect({ url, loginAction, setLoadingState });

  useEffect(() => {
    if (isInSystemBrowser) return onLink((url) => handleRedirect({ url }));
  });

  return {
    choice,
    changeMarket: (countryCode: string) => saveEnvironmentChoice({ ...choice, countryCode }),
    authIsLoading: loading || isLoading,
    logIn: async () => setIsInSystemBrowser(await onLogin(choice, handleRedirect)),
  };
}

import { useEffect, useState } from 'react';

import { setupLocale } from '@/core/localisation';

import { hideBootSplash } from '../bootSplashState';
import { setupDevice } from './setupDevice';
import { useModalStackForLoggedInUser } from './useModalStackForLoggedInUser';

/** What must be known of the user before the tab bar shows; nothing of it keeps it away for good. */
export function usePrepareUser() {
  const [isLoading, setIsLoading] = useState(true);
  useModalStackForLoggedInUser({ isReady: !isLoading });

  useEffect(() => {
    // Another market may have been chosen at the login, and with it another language.
    Promise.all([setupDevice(), setupLocale()])
      .catch(() => undefined)
      .finally(() => setIsLoading(false));
  }, []);

  useEffect(() => {
    if (!isLoading) hideBootSplash();
  }, [isLoading]);

  return { isLoading };
}

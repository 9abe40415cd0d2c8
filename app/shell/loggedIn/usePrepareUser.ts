import { useEffect, useState } from 'react';

import { hideBootSplash } from '@/core/bootSplashState';
import { setupLocale } from '@/core/localisation';
import { within } from '@/core/utils/within';

import { setupDevice } from './setupDevice';
import { useModalStackForLoggedInUser } from './useModalStackForLoggedInUser';

/** The tab bar also works with what is known from the last time. */
const PATIENCE = 8000;

/** What must be known of the user before the tab bar shows; nothing of it keeps it away for good. */
export function usePrepareUser() {
  const [isLoading, setIsLoading] = useState(true);
  useModalStackForLoggedInUser({ isReady: !isLoading });

  useEffect(() => {
    // Another market may have been chosen at the login, and with it another language.
    within(PATIENCE, Promise.all([setupDevice(), setupLocale()]), 'No answer')
      .catch(() => undefined)
      .finally(() => setIsLoading(false));
  }, []);

  useEffect(() => {
    if (isLoading) return;
    hideBootSplash();
    import('../pushes/setupPushes').then(({ setupPushes }) => setupPushes()).catch(() => undefined);
  }, [isLoading]);

  return { isLoading };
}

/*
 * Holds the login screen's state and runs its actions, which are imported apart so that the screen
 * can show before they are loaded. Redirects come in by three ways, the link taken on mount, the
 * login page's result and the link listener, and all go through handleRedirect.
 */
import { useEffect, useState } from 'react';

import { useOnMount } from '@/core/effects';
import { afterPicture } from '@/core/utils/afterPicture';
import { authBrowser } from '@/platform/authBrowser';
import { onLink } from '@/platform/links';

import { type EnvironmentChoice, readEnvironmentChoice } from '../environmentChoice';
import { reportLoginFailure } from '../loginFailure';

const loadActions = () => import('./actions');
type Actions = Awaited<ReturnType<typeof loadActions>>;

/**
 * Failures of loading the actions are caught here as well as those of the action itself, so
 * callers need no catch.
 */
async function act(action: (actions: Actions) => Promise<void>) {
  try {
    await action(await loadActions());
  } catch (failure) {
    reportLoginFailure({ failure, origin: 'LOGIN_SCREEN_ERROR' });
  }
}

export function useLoginScreen() {
  const [choice, setChoice] = useState(readEnvironmentChoice);
  const [authIsLoading, setLoadingState] = useState(false);
  const [isInSystemBrowser, setIsInSystemBrowser] = useState(false);

  // The screen shows without the store, which is there by the time that someone presses a button.
  useEffect(() => afterPicture(() => loadActions().catch(() => undefined)), []);

  const handleRedirect = (url: string) => act(({ onRedirect }) => onRedirect(url, setLoadingState));

  useOnMount(() => {
    authBrowser
      .takeFirstLink()
      .then((url) => (url ? handleRedirect(url) : undefined))
      .catch(() => undefined);
  });

  // Listens only while the system browser shows the page; the listener is renewed after each
  // render.
  useEffect(() => {
    if (isInSystemBrowser) return onLink(handleRedirect);
  });

  return {
    choice,
    changeChoice: (changed: EnvironmentChoice) =>
      act(async ({ closeLoginPage, saveEnvironmentChoice }) => {
        // The page closes first, as its login belongs to the earlier market. The screen changes
        // last, so a failed save leaves the old choice showing.
        closeLoginPage();
        await saveEnvironmentChoice(changed);
        setChoice(changed);
      }),
    authIsLoading,
    logIn: () =>
      act(async ({ onLogin }) => setIsInSystemBrowser(await onLogin(choice, handleRedirect))),
  };
}

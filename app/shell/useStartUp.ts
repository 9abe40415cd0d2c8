import { useEffect, useState } from 'react';

import { setupLocale } from '@/core/localisation';
import { getIsSecurityEnabled } from '@/core/session/lockFlags';
import { loadFonts } from '@/design-system/fonts';
import { bootSplash } from '@/platform/bootSplash';
import { startFiles } from '@/platform/startFiles';

import { preloadFirstScreens } from './preloadFirstScreens';
import { fetchRemoteConfigEarly } from './upgradeWall/checkUpgradeWall';

interface StartUp {
  status: 'starting' | 'failed' | 'ready';
}

let current: StartUp = { status: 'starting' };

async function prepare(): Promise<StartUp> {
  fetchRemoteConfigEarly();
  loadFonts();
  try {
    await startFiles;
    // The first route depends on the app lock, which phones take a moment to tell.
    await Promise.all([setupLocale(), preloadFirstScreens(), getIsSecurityEnabled()]);
    return { status: 'ready' };
  } catch (failure) {
    console.error(failure);
    // A phone would go on showing its launch picture over the way to try again.
    bootSplash.hide();
    return { status: 'failed' };
  }
}

let preparation: Promise<void> | undefined;

/** Prepares the first picture. Begun before React is, it is often done by the first drawing. */
export function startUp() {
  preparation ??= prepare().then((outcome) => {
    current = outcome;
  });
  return preparation;
}

function forgetFailure() {
  preparation = undefined;
}

export function useStartUp() {
  const [state, setState] = useState(current);

  useEffect(() => {
    if (state.status === 'starting') startUp().then(() => setState(current));
  }, [state]);

  function onRetry() {
    forgetFailure();
    setState({ status: 'starting' });
  }

  return { startUp: state, onRetry };
}

import { useEffect, useState } from 'react';

import { setupLocale } from '@/core/localisation';
import { loadFonts } from '@/design-system/fonts';
import { bootSplash } from '@/platform/bootSplash';

import { loadFirstScreens } from './loadFirstScreens';
import { fetchRemoteConfigEarly } from './upgradeWall/checkUpgradeWall';

interface StartUp {
  status: 'starting' | 'failed' | 'ready';
}

/** Everything at once: only the texts are waited for. */
async function start(): Promise<StartUp> {
  const texts = setupLocale();
  loadFirstScreens();
  fetchRemoteConfigEarly();
  loadFonts();
  try {
    await texts;
    return { status: 'ready' };
  } catch {
    // A phone would go on showing its launch picture over the way to try again.
    bootSplash.hide();
    return { status: 'failed' };
  }
}

export function useStartUp() {
  const [startUp, setStartUp] = useState<StartUp>({ status: 'starting' });

  useEffect(() => {
    if (startUp.status === 'starting') start().then(setStartUp);
  }, [startUp]);

  return { startUp, onRetry: () => setStartUp({ status: 'starting' }) };
}

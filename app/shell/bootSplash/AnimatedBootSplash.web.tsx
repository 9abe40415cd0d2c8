import { useLayoutEffect } from 'react';

import { useSplashPhase } from './useSplashPhase';

/** The page brings the splash along, so that it shows before any code is loaded (public/index.html). */
export function AnimatedBootSplash() {
  const phase = useSplashPhase();

  useLayoutEffect(() => {
    const splash = document.getElementById('boot-splash');
    if (splash) splash.className = `running ${phase}`;
  }, [phase]);

  return null;
}

import { navigationRef } from '@/navigation';
import { LAUNCH_SCREEN_KEY } from '@/navigation/screens/shell';

import { whenSignedIn } from './whenSignedIn';

/** Coming back to the app, the server is asked by then whether the session still holds. */
const LATEST_RELAUNCH = 10_000;

const getFirstRoute = () =>
  navigationRef.isReady() ? navigationRef.getRootState()?.routes[0] : undefined;

/**
 * Does what the user came to the app for. Behind the app lock an expired session starts the app anew,
 * over what has just opened: once the user is in again, it opens once more.
 */
export function actThroughRelaunch(act: () => void) {
  const before = getFirstRoute();
  act();
  if (!before) return;
  const stopWatching = navigationRef.addListener('state', () => {
    const first = getFirstRoute();
    if (first?.name !== LAUNCH_SCREEN_KEY || first.key === before.key) return;
    stopWatching();
    whenSignedIn(act);
  });
  setTimeout(stopWatching, LATEST_RELAUNCH);
}

import { navigationRef } from '../navigation';
import { LAUNCH_SCREEN_KEY } from '../screenKeys';
import { whenSignedIn } from './whenSignedIn';

/** Coming back to the app, the server is asked by then whether the session still holds. */
const LATEST_RELAUNCH = 10_000;

const getFirstRoute = () =>
  navigationRef.isReady() ? navigationRef.getRootState()?.routes[0] : undefined;

/**
 * Behind the app lock an expired session starts the app anew, over what a link has just opened: once
 * the user is in again, the link acts once more.
 */
export function repeatAfterRelaunch(act: () => void) {
  const before = getFirstRoute()?.key;
  const stopWatching = navigationRef.addListener('state', () => {
    const first = getFirstRoute();
    if (first?.name !== LAUNCH_SCREEN_KEY || first.key === before) return;
    stopWatching();
    whenSignedIn(act);
  });
  setTimeout(stopWatching, LATEST_RELAUNCH);
}

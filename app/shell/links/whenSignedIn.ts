import { closeReadSheets } from '@/components/sheets/openSheets';
import { navigationRef } from '@/navigation';
import {
  LAUNCH_SCREEN_KEY,
  LOGGED_IN_SCREEN_STACK_KEY,
  STACK_MAIN,
} from '@/navigation/screens/shell';
import { whenAlertsAreAnswered } from '@/platform/alert';

type Answer = 'yes' | 'no' | 'later';

/** The tab stack is there once the launch, the choice of a doctor and the user's set-up are done. */
function isSignedIn(): Answer {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const route = root?.routes.find(({ name }) => name === LOGGED_IN_SCREEN_STACK_KEY);
  const main = route?.state?.routes.find(({ name }) => name === STACK_MAIN);
  if (main?.state) return 'yes';
  const isUnderWay = !root || route || root.routes[0]?.name === LAUNCH_SCREEN_KEY;
  return isUnderWay ? 'later' : 'no';
}

/**
 * For what comes from outside: acts once the user is in the app, with no question of the system before them,
 * and clears the place. What comes while the user is logged out is dropped.
 */
export const whenSignedIn = (act: () => void) => whenAlertsAreAnswered(() => actSignedIn(act));

function actSignedIn(act: () => void) {
  const answer = isSignedIn();
  if (answer === 'yes') {
    closeReadSheets();
    act();
  }
  if (answer !== 'later') return;
  const stopWaiting = navigationRef.addListener('state', () => {
    if (isSignedIn() === 'later') return;
    stopWaiting();
    whenSignedIn(act);
  });
}

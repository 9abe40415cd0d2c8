/*
 * Wires the app to what happens outside it: shortcuts, app state, network, deep links, screens and
 * other windows. `setup` gathers an unsubscriber from each, and the function it returns calls them
 * all. The remaining tasks are started without being awaited, and that function does not stop
 * them.
 */
import { followOtherWindows } from '@/auth/otherWindows';
import { createOnAppStateChange, setupAppState, setupNetworkState } from '@/core/listeners';
import { setupMonitoring } from '@/core/monitoring';
import { afterPicture } from '@/core/utils/afterPicture';
import { screenHistory } from '@/navigation/screenHistory';
import { removeOldCopies } from '@/platform/leftovers';
import { followScreens } from '@/platform/systemBack';
import { retryFailedQueries } from '@/store/retryFailedQueries';

import { setupDeeplinks } from '../links/dynamicLinks';
import { installEvents, setupShortcuts } from '../links/shortcuts';

/**
 * Each callback imports its module when it is called, which keeps session and store code out of
 * this module's own imports.
 */
const onAppStateChange = createOnAppStateChange({
  isUserSessionValid: async () => (await import('@/auth/session/heartbeat')).isUserSessionValid(),
  askAnew: async () => (await import('@/store/freshness/changes')).noteChange(),
  registerDevice: async () =>
    (await import('@/store/notifications/deviceRegistration')).registerDevice(),
});

/** A logout without a connection may have left messages on. */
async function endOwedPushes() {
  // A failed import gives undefined and the call is skipped; a failed call is swallowed too, so
  // callers need neither await nor catch.
  const pushes = await import('@/store/notifications/endPushes').catch(() => undefined);
  await pushes?.endOwedPushes().catch(() => undefined);
}

function onConnected() {
  retryFailedQueries();
  endOwedPushes();
}

/** Starts what listens for as long as the app runs; the returned function ends it. */
export function setup() {
  const unsubscribers = [
    setupShortcuts(),
    setupAppState({ onChange: onAppStateChange }),
    setupNetworkState({ onChange: ({ state }) => state.isConnected && onConnected() }),
    setupDeeplinks(),
    followScreens(screenHistory),
    followOtherWindows(),
  ];
  afterPicture(endOwedPushes);
  afterPicture(removeOldCopies);
  installEvents().catch(() => undefined);
  setupMonitoring().catch(() => undefined);
  return () => {
    for (const unsubscribe of unsubscribers) unsubscribe();
  };
}

import { followOtherWindows } from '@/auth/otherWindows';
import { createOnAppStateChange, setupAppState, setupNetworkState } from '@/core/listeners';
import { setupMonitoring } from '@/core/monitoring';
import { screenHistory } from '@/navigation/screenHistory';
import { followScreens } from '@/platform/systemBack';
import { setupDeeplinks } from '../links/dynamicLinks';
import { installEvents, setupShortcuts } from '../links/shortcuts';

const onAppStateChange = createOnAppStateChange({
  isUserSessionValid: async () => (await import('@/auth/session/heartbeat')).isUserSessionValid(),
  requestUnreadAlerts: async () =>
    (await import('@/features/notifications/alerts/requestUnreadAlerts')).requestUnreadAlerts(),
  registerDevice: async () =>
    (await import('@/store/notifications/deviceRegistration')).registerDevice(),
});

/** Starts what listens for as long as the app runs; the returned function ends it. */
export function setup() {
  const unsubscribers = [
    setupShortcuts(),
    setupAppState({ onChange: onAppStateChange }),
    setupNetworkState({ onChange: ({ state }) => console.log('network', state) }),
    setupDeeplinks(),
    followScreens(screenHistory),
    followOtherWindows(),
  ];
  installEvents().catch(() => undefined);
  setupMonitoring().catch(() => undefined);
  return () => {
    for (const unsubscribe of unsubscribers) unsubscribe();
  };
}

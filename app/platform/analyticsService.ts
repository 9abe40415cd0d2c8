/*
 * Picks once, while the module loads, where analytics go: to Firebase if the settings have it,
 * otherwise as JSON records to the app's back end. Both ways offer the same methods, which return
 * without waiting for the delivery.
 */
import type { AnalyticsService } from './analyticsService.types';
import { createHttpAnalytics } from './httpAnalytics';
import { settings } from './settings';

const ignoreFailure = () => undefined;

export const analyticsService: AnalyticsService = settings.hasFirebase
  ? createFirebaseAnalytics()
  : createHttpAnalytics((record) => {
      fetch(`${settings.backendUrl}/analytics`, {
        method: 'POST',
        body: JSON.stringify(record),
      }).catch(ignoreFailure);
    });

function createFirebaseAnalytics(): AnalyticsService {
  // Required inside the function, so that a build without Firebase never loads the module.
  const firebase = (): typeof import('@react-native-firebase/analytics') =>
    require('@react-native-firebase/analytics');
  const analytics = () => firebase().getAnalytics();
  return {
    // The getter runs for each call, so nothing of Firebase is touched before the first event.
    logEvent: (name, params) => firebase().logEvent(analytics(), name, params),
    logScreenView: (view) => void firebase().logScreenView(analytics(), view).catch(ignoreFailure),
    setUserId: (id) => void firebase().setUserId(analytics(), id).catch(ignoreFailure),
    setUserProperty: (name, value) =>
      void firebase().setUserProperty(analytics(), name, value).catch(ignoreFailure),
  };
}

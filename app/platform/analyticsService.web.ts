import { createHttpAnalytics } from './httpAnalytics';
import { settings } from './settings';

/** Beacons leave the page free and still arrive when it is closed. */
export const analyticsService = createHttpAnalytics((record) => {
  navigator.sendBeacon(`${settings.backendUrl}/analytics`, JSON.stringify(record));
});

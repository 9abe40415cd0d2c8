import { expo } from '../../app.json';

type PlatformOS = 'android' | 'ios' | 'web';

export const platformOS: PlatformOS = 'web' as PlatformOS;
/** Room for a tablet's layout on the shorter side: a computer shows what a tablet does. */
export const isTablet = Math.min(screen.width, screen.height) >= 600;
export const appVersion = expo.version;
export const buildNumber = expo.version;

export const brand = 'Browser';
export const model = navigator.platform || 'unknown';
export const deviceId = 'browser';
export const deviceName: string = 'unknown';
export const systemVersion = '';

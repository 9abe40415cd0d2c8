export { DateExt } from '../dates';
export { getPlatformIsIOS as getIsDeviceIOS } from '../listeners';
export { loc } from '../localisation';
export * as Utils from './collections';
export { EventFrom } from './eventFrom';
export { groupEvents as GroupEvents } from './groupEvents';
export { getIsEmailValid } from './validators';

import { settings } from './settings';

/** Their code is only read once someone is signed in. */
const service = (): typeof import('expo-notifications') => require('expo-notifications');
const firebase = (): typeof import('@react-native-firebase/messaging') =>
  require('@react-native-firebase/messaging');

/** The server sends through Firebase, which doesn't know an iPhone by Apple's token. */
export async function getPushToken(): Promise<string> {
  // Registers the phone with Apple; Firebase asks for that first, and takes the token from there.
  const { data } = await service().getDevicePushTokenAsync();
  if (!settings.hasFirebase) return String(data);
  const { getMessaging, getToken } = firebase();
  return getToken(getMessaging());
}

/** Apple's token only matters to Firebase, which then tells its own. */
export function onPushTokenChange(listener: (token: string) => void): () => void {
  if (!settings.hasFirebase) return () => undefined;
  const { getMessaging, onTokenRefresh } = firebase();
  return onTokenRefresh(getMessaging(), listener);
}

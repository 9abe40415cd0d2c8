import { Linking } from 'react-native';

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export async function openLink(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** The link that opened the app, if one did. */
export const getInitialLink = (): Promise<string | null> => Linking.getInitialURL();

/** Tells links that arrive while the app runs; the returned function stops that. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Opens this app's page in the system's settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();

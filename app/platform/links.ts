import { Linking } from 'react-native';

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export async function openLink(url: string): Promise<void> {
  await Linking.openURL(url);
}

let latest: string | undefined;

/** The link that opened the app, if one did. Android names the latest one, which may have been told already. */
export async function getInitialLink(): Promise<string | null> {
  const url = await Linking.getInitialURL();
  return url === latest ? null : url;
}

/** Tells links that arrive while the app runs; the returned function stops that. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    latest = url;
    listener(url);
  });
  return () => subscription.remove();
}

export const hasAppSettings = true;

/** Opens this app's page in the system's settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();

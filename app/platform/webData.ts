import { Networking } from 'react-native';

declare module 'react-native' {
  // The library's own types leave it out.
  const Networking: { clearCookies: (done: () => void) => void };
}

// Each web page of an iPhone has its own store, which ends with it, and gets its cookies by a script.
export const openWebData = async (_url: string, _cookies: readonly string[]): Promise<void> =>
  undefined;
export const closeWebData = (): void => undefined;

/** What the app's own requests have got, which need none. */
export const emptyWebData = (): void => Networking.clearCookies(() => undefined);

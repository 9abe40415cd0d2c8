import { Networking } from 'react-native';

declare module 'react-native' {
  // The library's own types leave it out.
  const Networking: { clearCookies: (done: () => void) => void };
}

/** Android's web pages share theirs with the app's requests, which need none. */
export const clearCookies = (): void => Networking.clearCookies(() => undefined);

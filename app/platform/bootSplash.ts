import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that the system shows while the app loads. */
export const bootSplash = {
  /** Keeps it until `hide`, beyond the first drawn picture. */
  keep(): void {
    preventAutoHideAsync().catch(() => undefined);
  },
  hide,
};

/*
 * Runs a sign-in page in the system's browser and turns the outcome into the app's own result
 * type. The redirect normally comes back from the open session; the link that started the app is a
 * second way in, handed out once.
 */
import { Platform } from 'react-native';

import type { AuthBrowser } from './authBrowser.types';
import { getInitialLink } from './links';

const browser = (): typeof import('expo-web-browser') => require('expo-web-browser');

/**
 * The link handed out last: asking again while the start link is unchanged gives undefined.
 */
let taken: string | undefined;

export const authBrowser: AuthBrowser = {
  async isAvailable() {
    if (Platform.OS === 'ios') return true;
    const { browserPackages } = await browser().getCustomTabsSupportingBrowsersAsync();
    return browserPackages.length > 0;
  },
  closeAuth() {
    if (Platform.OS === 'ios') browser().dismissAuthSession();
  },
  async openAuth(url, redirectUrl) {
    try {
      const result = await browser().openAuthSessionAsync(url, redirectUrl, {
        showInRecents: true,
        enableBarCollapsing: true,
        enableDefaultShareMenuItem: false,
      });
      if (result.type === 'success') return { type: 'success', url: result.url };
      // Any outcome other than success or dismiss counts as a cancel.
      return { type: result.type === 'dismiss' ? 'dismiss' : 'cancel' };
    } catch (cause) {
      throw new Error('Unable to open url', { cause });
    }
  },
  async takeFirstLink() {
    const url = await getInitialLink();
    if (!url || url === taken) return undefined;
    taken = url;
    return url;
  },
};

import type { StyleProp, ViewStyle } from 'react-native';

export interface HtmlPageProps {
  /** The whole document; later changes load it anew. */
  html: string;
  /** Gets the texts that the page passes to `postToApp`. */
  onMessage: (message: string) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What a page calls to reach the app, as a piece of its script. */
export const POST_TO_APP = `const postToApp = (message) =>
  window.ReactNativeWebView
    ? window.ReactNativeWebView.postMessage(message)
    : window.parent.postMessage(message, '*');`;

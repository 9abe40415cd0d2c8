import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface HtmlPageHandle {
  /** Gives the page a text, as a "message" event. */
  postMessage: (text: string) => void;
}

export interface HtmlPageProps {
  /** The whole document; later changes load it anew. */
  html: string;
  /** Gets the texts that the page posts to `window.ReactNativeWebView`. */
  onMessage: (message: string) => void;
  /** The system has ended the page, which stays empty: only a new one can take its place. */
  onEnd: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<HtmlPageHandle>;
}

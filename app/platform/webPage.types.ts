import type { Ref } from 'react';

export interface WebPageHandle {
  /** One step back within the page's own history. */
  goBack: () => void;
  /** Gives the page a text, as long as it shows its own origin: others have no claim to it. */
  postMessage: (text: string) => void;
}

export interface WebPageProps {
  uri: string;
  /** Of the first request. Browsers can't set any: there they are query parameters of the address. */
  headers?: Readonly<Record<string, string>>;
  /** Run before the content loads, on phones only, and only on pages of the address's own origin. */
  scripts?: string;
  /** Each as `name=value`; phones only. The page has them from its first request on. */
  cookies?: readonly string[];
  /** An origin: the system's browser opens all other addresses. Frames in a browser can't tell. */
  staysOn?: string;
  /**
   * What the page passes to `window.ReactNativeWebView.postMessage`; in a browser, where that is
   * missing, to `window.parent.postMessage`.
   */
  onMessage?: (text: string) => void;
  /** After each load, also of a page that the user went on to. */
  onLoadEnd?: () => void;
  onLoadFailed?: () => void;
  onNavigationState?: (state: { url: string; canGoBack: boolean }) => void;
  testID?: string;
  ref?: Ref<WebPageHandle>;
}

export const originOf = (url: string) => /^https?:\/\/[^/?#]+/i.exec(url)?.[0].toLowerCase();

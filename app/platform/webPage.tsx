import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import WebView from 'react-native-webview';

import { platformOS } from './device';
import { openLink } from './links';
import { closeWebData, openWebData } from './webData';
import { originOf, type WebPageProps } from './webPage.types';

const isIphone = platformOS === 'ios';

/**
 * A page of the web within a screen; it may use the microphone and the camera. What it keeps on the device
 * goes with it: the next user must not find it.
 */
export function WebPage({
  uri,
  headers,
  scripts = '',
  cookies = [],
  staysOn,
  onMessage,
  onLoadEnd,
  onLoadFailed,
  onNavigationState,
  testID,
  ref,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const shownUrl = useRef(uri);
  const hasFailed = useRef(false);

  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    postMessage(text) {
      if (originOf(shownUrl.current) === originOf(uri)) view.current?.postMessage(text);
    },
  }));

  const [isPrepared, setIsPrepared] = useState(false);
  const prepare = useEffectEvent(() => openWebData(uri, cookies));
  useEffect(() => {
    prepare().then(() => setIsPrepared(true));
    return closeWebData;
  }, []);

  function fail() {
    hasFailed.current = true;
    onLoadFailed?.();
  }

  /** Android only tells of the page itself, and doesn't say so. */
  function openOthersOutside(url: string, isTopFrame?: boolean) {
    const origin = originOf(url);
    if (!staysOn || isTopFrame === false || !origin || origin === originOf(staysOn)) return true;
    void openLink(url);
    return false;
  }

  if (!isPrepared) return null;
  return (
    <WebView
      ref={view}
      testID={testID}
      source={{ uri, headers: { ...headers } }}
      injectedJavaScriptBeforeContentLoaded={runOnOrigin(
        originOf(uri),
        isIphone ? setCookies(cookies) + scripts : scripts,
      )}
      // On Android it keeps nothing apart, but takes away the cookies of all pages.
      incognito={isIphone}
      saveFormDataDisabled
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => openOthersOutside(url, isTopFrame)}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoadStart={() => {
        hasFailed.current = false;
      }}
      // A failed load ends too.
      onLoadEnd={() => !hasFailed.current && onLoadEnd?.()}
      onError={fail}
      onHttpError={fail}
      onNavigationStateChange={({ url, canGoBack }) => {
        shownUrl.current = url;
        onNavigationState?.({ url, canGoBack });
      }}
      mediaCapturePermissionGrantType="grantIfSameHostElsePrompt"
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      allowsBackForwardNavigationGestures
      setSupportMultipleWindows={false}
      setBuiltInZoomControls={false}
      allowFileAccess={false}
    />
  );
}

/** iPhones run it before anything of the page; Android may be too late with it. */
const setCookies = (cookies: readonly string[]) =>
  cookies.map((cookie) => `document.cookie = ${JSON.stringify(cookie)};\n`).join('');

const runOnOrigin = (origin: string | undefined, scripts: string) =>
  `if (location.origin === ${JSON.stringify(origin)}) {\n${scripts}\n}\ntrue;`;

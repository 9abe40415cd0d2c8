import { useEffect, useImperativeHandle, useRef } from 'react';
import WebView from 'react-native-webview';

import { clearCookies } from './cookies';
import { openLink } from './links';
import { originOf, type WebPageProps } from './webPage.types';

/** A page of the web within a screen; it may use the microphone and the camera. */
export function WebPage({
  uri,
  headers,
  scripts,
  isPrivate = false,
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

  useEffect(() => {
    if (isPrivate) return clearCookies;
  }, [isPrivate]);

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

  return (
    <WebView
      ref={view}
      testID={testID}
      source={{ uri, headers: { ...headers } }}
      injectedJavaScriptBeforeContentLoaded={scripts && runOnOrigin(originOf(uri), scripts)}
      incognito={isPrivate}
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

const runOnOrigin = (origin: string | undefined, scripts: string) =>
  `if (location.origin === ${JSON.stringify(origin)}) {\n${scripts}\n}\ntrue;`;

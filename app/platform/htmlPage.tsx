import { useImperativeHandle, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import WebView from 'react-native-webview';

import type { HtmlPageProps } from './htmlPage.types';

/** A page of the app's own within a screen, cut off from files, storage and other pages. */
export function HtmlPage({ html, onMessage, onEnd, style, testID, ref }: HtmlPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ postMessage: (text) => view.current?.postMessage(text) }));
  const [height, setHeight] = useState(0);
  const fits = height < useWindowDimensions().height / 2;
  return (
    <WebView
      ref={view}
      testID={testID}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      source={{ html }}
      originWhitelist={['about:*']}
      onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:')}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      // The first is an iPhone's, the other Android's.
      onContentProcessDidTerminate={onEnd}
      onRenderProcessGone={onEnd}
      domStorageEnabled={false}
      allowFileAccess={false}
      setSupportMultipleWindows={false}
      scrollEnabled={false}
      hideKeyboardAccessoryView
      keyboardDisplayRequiresUserAction={false}
      textZoom={100}
      // A web view drawn by the graphics chip can take the app down while its screen slides; drawn
      // without it, one that is larger than the screen stays empty.
      androidLayerType={fits ? 'software' : 'none'}
      style={[{ opacity: 0.99, backgroundColor: 'transparent' }, style]}
    />
  );
}

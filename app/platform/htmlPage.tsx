import WebView from 'react-native-webview';

import type { HtmlPageProps } from './htmlPage.types';

/** A page of the app's own within a screen, cut off from files, storage and other pages. */
export function HtmlPage({ html, onMessage, style, testID }: HtmlPageProps) {
  return (
    <WebView
      testID={testID}
      source={{ html }}
      originWhitelist={['about:*']}
      onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:')}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      domStorageEnabled={false}
      allowFileAccess={false}
      setSupportMultipleWindows={false}
      scrollEnabled={false}
      hideKeyboardAccessoryView
      textZoom={100}
      // A web view drawn by the graphics chip can take the app down while its screen slides.
      androidLayerType="software"
      style={[{ opacity: 0.99, backgroundColor: 'transparent' }, style]}
    />
  );
}

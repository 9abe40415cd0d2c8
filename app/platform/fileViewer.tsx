import { shareAsync } from 'expo-sharing';
import WebView from 'react-native-webview';

import type { FileView as FileViewType } from './fileViewer.types';

/** iPhones draw PDF and office files as web pages. */
export const FileView: FileViewType = ({ uri, onFail }) => (
  <WebView
    source={{ uri }}
    originWhitelist={['file://*']}
    javaScriptEnabled={false}
    onError={onFail}
    style={{ alignSelf: 'stretch' }}
  />
);

/** Offers a kept file to the apps that can take it, and waits until the user is back. */
export const openFile = (path: string, _displayName: string): Promise<void> => shareAsync(path);

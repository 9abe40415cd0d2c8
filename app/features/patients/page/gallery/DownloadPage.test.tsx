/*
 * Takes the page through two presses of its one button, with the download, the share sheet and the
 * web view mocked, so what counts is the order: view first, share sheet second.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { shareAsync } from 'expo-sharing';

import { DownloadPage } from './DownloadPage';

jest.mock('../files/useServerFile', () => ({ copyFile: async () => 'file:///seen/file-1.pdf' }));
// The page calls this for its copies when it unmounts.
jest.mock('@/platform/localFiles', () => ({ removeFile: () => undefined }));
jest.mock('expo-sharing', () => ({ shareAsync: jest.fn(async () => undefined) }));
jest.mock('react-native-webview', () => 'WebView');

test('an iPhone shows a document in its page, and offers it to other apps after that', async () => {
  const file = { id: '1', fileName: 'Blood test', fileExtension: '.pdf' };
  render(<DownloadPage file={file as never} patientId={1} />);
  const press = async () => fireEvent.press(await screen.findByTestId('download-file'));

  await press();
  const document = () => screen.UNSAFE_getByType('WebView' as never).props;
  await waitFor(() => expect(document().source).toEqual({ uri: 'file:///seen/file-1.pdf' }));
  expect(shareAsync).not.toHaveBeenCalled();

  // The copy is already in the view, so this press fetches nothing and hands over the same path.
  await press();
  await waitFor(() => expect(shareAsync).toHaveBeenCalledWith('file:///seen/file-1.pdf'));
  expect(document().source).toBeTruthy();
});

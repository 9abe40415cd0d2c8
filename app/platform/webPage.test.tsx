/*
 * Follows a page from its preparation to its unmounting, with the web view and the data module
 * mocked. The script meant for the web view is run here by hand, to see which cookies it sets.
 */
import { act, render, screen } from '@testing-library/react-native';

import { closeWebData, openWebData } from './webData';
import { WebPage } from './webPage';

jest.mock('./webData', () => ({ closeWebData: jest.fn(), openWebData: jest.fn() }));
jest.mock('react-native-webview', () => 'WebView');

const uri = 'https://calls.example.com/#/room';
/**
 * The second one has a quote and code in it: it must arrive as plain text, not end the string and
 * run.
 */
const cookies = ['session=a', 'other="; alert(1); "'];

test('a page loads once its cookies are there, which no other origin gets, and closes its data', async () => {
  // Keeps the preparation pending until the test calls it, so the empty state before can be seen.
  let finish = () => {};
  const prepared = new Promise<void>((resolve) => {
    finish = resolve;
  });
  jest.mocked(openWebData).mockReturnValue(prepared);
  render(<WebPage uri={uri} cookies={cookies} testID="page" />);
  expect(openWebData).toHaveBeenLastCalledWith(uri, cookies);
  expect(screen.queryByTestId('page')).toBeNull();

  await act(async () => finish());
  const { incognito, injectedJavaScriptBeforeContentLoaded } = screen.getByTestId('page').props;
  expect(incognito).toBe(true);
  const given: string[] = [];
  const document = {
    set cookie(cookie: string) {
      given.push(cookie);
    },
  };
  // Its parameters hide the globals of the same names from the script.
  const run = new Function('document', 'location', injectedJavaScriptBeforeContentLoaded);
  run(document, { origin: 'https://elsewhere.example.com' });
  expect(given).toEqual([]);
  run(document, { origin: 'https://calls.example.com' });
  expect(given).toEqual(cookies);

  screen.unmount();
  expect(closeWebData).toHaveBeenCalledTimes(1);
});

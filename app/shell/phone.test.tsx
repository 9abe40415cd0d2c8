/*
 * Walks the whole app through a sign-in against a store started for the test, until the calendar
 * shows an appointment. Native modules are replaced by mocks, and the browser by functions that
 * log in to the store and hand back its redirect address. On iOS that address comes back as the
 * result of the browser session; on Android the app is unmounted and starts again with the address
 * as its initial link.
 */
import 'react-native-gesture-handler/jestSetup';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';

import { setStateAuthTokens } from '@/core/session/tokens';
import { startStore } from '@/store/testing/startStore';

import { AppContainer } from './AppContainer';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('expo-network', () => ({
  addNetworkStateListener: () => ({ remove: () => undefined }),
}));
jest.mock('expo-web-browser', () => ({
  dismissAuthSession: () => undefined,
  getCustomTabsSupportingBrowsersAsync: async () => ({ browserPackages: ['browser'] }),
  openAuthSessionAsync: jest.fn(),
}));
jest.mock('expo-crypto', () => {
  const { createHash, randomBytes } = jest.requireActual('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'sha256' },
    digestStringAsync: async (algorithm: string, text: string) =>
      createHash(algorithm).update(text).digest('hex'),
    // Copies Node's Buffer into a plain Uint8Array of the same length.
    getRandomBytes: (count: number) => new Uint8Array(randomBytes(count)),
  };
});

let store: Awaited<ReturnType<typeof startStore>>;
beforeAll(async () => {
  store = await startStore();
  // Without tokens the app starts signed out, so that the login button appears.
  setStateAuthTokens({});
  for (const level of ['log', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation(() => undefined);
  }
});
afterAll(() => store.stop());

/** What the phone's browser does with the sign-in page that the app opens. */
async function signInWithBrowser(address: string) {
  // The redirect address travels as a parameter inside the sign-in address, and its own query
  // holds the fields that the login needs.
  const page = new URL(new URL(address).searchParams.get('redirect_uri') ?? '');
  const asked = Object.fromEntries(page.searchParams);
  const { headers } = await store.logIn('doctor@example.com', '', asked);
  return { type: 'success' as const, url: headers.get('location') ?? '' };
}

/** Android may end the app behind the browser; the redirect then starts it anew. */
async function signInWithRestart(address: string) {
  const { url } = await signInWithBrowser(address);
  screen.unmount();
  // Has to be in place before the new render, since a starting app reads its initial link early.
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(url);
  render(<AppContainer />);
}

// Runs once for each platform, with the modules that are built into its app.
test('a phone leads from the sign-in to the calendar', async () => {
  const openBrowser = jest.mocked(openAuthSessionAsync).mockImplementation(signInWithBrowser);
  // Replaces the implementation set above with a session that never ends, so only the restart can
  // bring the sign-in back.
  if (Platform.OS === 'android') openBrowser.mockReturnValue(new Promise(() => undefined));
  render(<AppContainer />);
  fireEvent.press(await screen.findByTestId('login-button', {}, { timeout: 60_000 }));
  if (Platform.OS === 'android') {
    await waitFor(() => expect(openBrowser).toHaveBeenCalled(), { timeout: 60_000 });
    await signInWithRestart(openBrowser.mock.calls[0]?.[0] ?? '');
  }
  // The offer of the app lock may cover them by then.
  const covered = { includeHiddenElements: true };
  const rows = await screen.findAllByTestId('agenda-appointment', covered, { timeout: 60_000 });
  expect(rows[0]).toBeOnTheScreen();
}, 150_000);

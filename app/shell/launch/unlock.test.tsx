/*
 * Tests unlocking by PIN and by biometrics, with a secure storage that lives in memory. The mocked
 * launch restores the tokens it is given and notes their access token in a list, which tells the
 * way that was taken, since the two stored sets differ. Time is faked, so each test has to let it
 * pass before it looks at a result.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { useBiometrics } from '@/auth/lock/useBiometrics';
import { setIsBiometricEnabled } from '@/core/session/lockFlags';
import { handleDetermineRedirect } from '@/shell/launch/determineRedirect';

import { AuthLaunch } from './AuthLaunch';

/**
 * Jest lifts the mocks above these lines and lets their factories use outer variables whose names
 * begin with mock.
 */
const mockSecrets: Record<string, object> = {};
const mockPrompt = jest.fn(async () => true);
const mockToast = jest.fn();
const mockReport = jest.fn();

jest.mock('@/analytics', () => ({ trackEvent: jest.fn(), trackOpenScreen: jest.fn() }));
jest.mock('@/core/errorTracking', () => ({
  // The wrapper looks up mockReport only when called, as the factory may run before that constant
  // is set.
  trackError: (...all: unknown[]) => mockReport(...all),
}));
jest.mock('@/core/toastChannel', () => ({
  ...jest.requireActual('@/core/toastChannel'),
  emitToast: (toast: object) => mockToast(toast),
}));
jest.mock('@/platform/encryptedStore', () => ({
  openEncryptedStore: () => ({ getText: () => '' }),
}));
jest.mock('@/platform/secureStorage', () => {
  const { ERROR_MESSAGES } = jest.requireActual('@/platform/secureStorage.types');
  return {
    ERROR_MESSAGES,
    secureStorage: {
      isBiometrySupported: async () => true,
      biometricPrompt: () => mockPrompt(),
      // Presence of the key decides, so a test deletes it to play a missing secret.
      hasSecrets: async (key: string) => key in mockSecrets,
      setSecrets: async (key: string, secrets: object) => {
        mockSecrets[key] = secrets;
      },
      getSecrets: async (key: string, withBiometric: boolean) => {
        // A prompt that throws stops the read here; one that answers false does not.
        if (withBiometric) await mockPrompt();
        return mockSecrets[key];
      },
    },
  };
});
jest.mock('@/core/clientInstance', () => {
  const getProfile = { userTypeId: 3, clinicName: 'Clinic Sol', firstName: 'Ana' };
  return { clientInstance: { instance: { readQuery: () => ({ getProfile }) } } };
});
jest.mock('@/store/response/forceLogout', () => ({ forceLogoutWithError: jest.fn() }));
jest.mock('@/shell/launch/determineRedirect', () => ({ handleDetermineRedirect: jest.fn() }));

const Screen = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider
    initialMetrics={{
      frame: { x: 0, y: 0, width: 390, height: 844 },
      insets: { top: 0, left: 0, right: 0, bottom: 0 },
    }}
  >
    {children}
  </SafeAreaProvider>
);

const launched: unknown[] = [];
/**
 * The wording matters: the last test expects no report for this error, but one for 'No sensor'.
 */
const cancel = async () => {
  throw new Error('Error: The biometric prompt was cancelled');
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  launched.length = 0;
  mockPrompt.mockImplementation(async () => true);
  // Puts back what a test deleted. The object must stay the same one, since the mocked storage
  // reads from it.
  Object.assign(mockSecrets, {
    PIN_CODE: { pin: '0042' },
    AUTH_WITH_PINCODE: { accessToken: 'by PIN' },
    AUTH_WITH_BIOMETRIC: { accessToken: 'by biometrics' },
  });
  jest.mocked(handleDetermineRedirect).mockImplementation(async ({ restoreTokensInState }) => {
    // A restore that fails adds nothing to the list.
    await restoreTokensInState().then(
      (tokens) => launched.push(tokens?.accessToken),
      () => undefined,
    );
  });
  await setIsBiometricEnabled(false);
});
afterEach(() => jest.useRealTimers());

const settle = (time = 1000) => act(() => jest.advanceTimersByTimeAsync(time));

function enter(pin: string) {
  for (const digit of pin) fireEvent.press(screen.getByTestId(`pin-digit-${digit}`));
}

test('greets a clinic by its name, refuses wrong PINs and takes the right one', async () => {
  render(<AuthLaunch />, { wrapper: Screen });
  await settle();
  screen.getByText('Hello Clinic Sol.');

  // Both hold the digits of 0042 in another order, so a check that ignored the order would let
  // them in.
  for (const wrong of ['4200', '0420']) {
    enter(wrong);
    await settle();
  }
  // Without a stored PIN even the right digits are refused, which gives the third toast.
  delete mockSecrets.PIN_CODE;
  enter('0042');
  await settle();
  expect(mockToast.mock.calls.map(([{ message }]) => message)).toEqual(
    Array(3).fill('Wrong password. Try again.'),
  );
  expect(launched).toEqual([]);

  mockSecrets.PIN_CODE = { pin: '0042' };
  // The fourth digit completes the PIN; the 6 after it must not start a second launch.
  enter('00426');
  await settle();
  expect(launched).toEqual(['by PIN']);
});

test('asks for biometrics by itself; a cancelled prompt is silent and leaves the PIN', async () => {
  await setIsBiometricEnabled(true);
  mockPrompt.mockImplementation(cancel);
  render(<AuthLaunch />, { wrapper: Screen });
  await settle();
  expect(mockPrompt).toHaveBeenCalledTimes(1);

  mockPrompt.mockImplementation(async () => true);
  enter('0042');
  // Only 100 ms pass, so the biometric button is pressed soon after the PIN. Still, one launch is
  // all there may be.
  await settle(100);
  fireEvent.press(screen.getByTestId('pin-biometric'));
  await settle();
  expect(launched).toEqual(['by PIN']);
  expect(mockToast).not.toHaveBeenCalled();
});

// After the name come the prompt, whether biometrics end up on, and the number of reports.
test.each([
  ['passed', async () => true, true, 0],
  ['not passed', async () => false, false, 0],
  ['cancelled', cancel, false, 0],
  ['broken', () => Promise.reject(new Error('No sensor')), false, 1],
])(
  'biometrics are switched on by a prompt that was passed: %s',
  async (_, prompt, isOn, reports) => {
    mockPrompt.mockImplementation(prompt);
    // Stored before each test, so it has to go first: only then does its presence below prove that
    // it was written.
    delete mockSecrets.AUTH_WITH_BIOMETRIC;
    const { result } = renderHook(useBiometrics);
    await settle();
    let answer: boolean | undefined;
    await act(async () => {
      answer = await result.current.enableBiometricOnDevice('settings');
    });
    expect(answer).toBe(isOn);
    expect(result.current.isBiometricEnabled).toBe(isOn);
    expect('AUTH_WITH_BIOMETRIC' in mockSecrets).toBe(isOn);
    expect(mockReport).toHaveBeenCalledTimes(reports);
    expect(mockToast).not.toHaveBeenCalled();
  },
);

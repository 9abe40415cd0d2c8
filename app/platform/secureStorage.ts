/*
 * Keeps records of secrets as JSON text in the device's secure store. A read can ask for a
 * biometric check first; the record is then fetched only after the user passed. Reading a missing
 * or damaged record gives undefined.
 */
import {
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  type LocalAuthenticationError,
} from 'expo-local-authentication';
import {
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
  WHEN_UNLOCKED_THIS_DEVICE_ONLY,
} from 'expo-secure-store';

import { ERROR_MESSAGES, parseSecrets, type SecureStorage } from './secureStorage.types';

export { ERROR_MESSAGES } from './secureStorage.types';

/** Secrets stay on this device: no backup and no other device gets them. */
const options = { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY };

const cancellations: LocalAuthenticationError[] = ['user_cancel', 'app_cancel', 'system_cancel'];

async function biometricPrompt(promptMessage = '', cancelLabel = ''): Promise<boolean> {
  const result = await authenticateAsync({
    promptMessage,
    cancelLabel,
    disableDeviceFallback: true,
    // Without a label an iPhone offers no passcode: the app's own PIN is the other way.
    fallbackLabel: '',
  });
  // A cancelled prompt throws, so that callers can tell it from a failed check, which gives false.
  if (!result.success && cancellations.includes(result.error)) {
    throw new Error(ERROR_MESSAGES.BIOMETRIC_PROMPT_CANCELLED);
  }
  return result.success;
}

export const secureStorage: SecureStorage = {
  setSecrets: (key, secrets) => setItemAsync(key, JSON.stringify(secrets), options),
  async getSecrets(key, withBiometric = false, promptTitle, promptCancel) {
    // A cancellation passes through with its own message; this error stands for the other
    // failures.
    if (withBiometric && !(await biometricPrompt(promptTitle, promptCancel))) {
      throw new Error('The biometric check failed');
    }
    return parseSecrets(await getItemAsync(key, options));
  },
  // Looks only for stored text: a damaged record counts here, though getSecrets gives undefined
  // for it.
  hasSecrets: async (key) => (await getItemAsync(key, options)) !== null,
  deleteSecrets: (key) => deleteItemAsync(key, options),
  // A sensor alone isn't enough: the user must have enrolled a finger or face too.
  isBiometrySupported: async () => (await hasHardwareAsync()) && (await isEnrolledAsync()),
  biometricPrompt,
};

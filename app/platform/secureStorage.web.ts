/*
 * Keeps secrets as JSON text in the page's `localStorage`. Writing, reading, checking and deleting
 * build the same prefixed name, so they meet at one entry for each key.
 */
import { parseSecrets, SECRETS_ID, type SecureStorage } from './secureStorage.types';

export { ERROR_MESSAGES } from './secureStorage.types';

const PREFIX = `${SECRETS_ID}/`;

/** Browsers offer pages neither a keystore nor a biometric prompt: only this origin reads these. */
export const secureStorage: SecureStorage = {
  async setSecrets(key, secrets) {
    localStorage.setItem(PREFIX + key, JSON.stringify(secrets));
  },
  async getSecrets(key, withBiometric = false) {
    // Being in an async method, this rejects the promise, and nothing has been read by then.
    if (withBiometric) throw new Error('Browsers have no biometric prompt');
    return parseSecrets(localStorage.getItem(PREFIX + key));
  },
  hasSecrets: async (key) => localStorage.getItem(PREFIX + key) !== null,
  async deleteSecrets(key) {
    localStorage.removeItem(PREFIX + key);
  },
  isBiometrySupported: async () => false,
  biometricPrompt: async () => false,
};

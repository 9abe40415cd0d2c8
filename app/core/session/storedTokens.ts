import { secureStorage } from '@/platform/secureStorage';

import { mmkvAuthStorage } from '../encryptedStorage';
import { parseJson } from '../utils/parseJson';
import { AUTH_TOKENS, AUTH_WITH_BIOMETRIC, AUTH_WITH_PINCODE } from './constants';
import { getIsBiometricsEnabled, getIsSecurityEnabled } from './lockFlags';
import type { StateAuthTokens } from './tokens';

/** A damaged text counts as none, so that its user can sign in again. */
export const parseTokens = (text: string | undefined) => (parseJson(text) ?? {}) as StateAuthTokens;

export const readStoredTokens = () => parseTokens(mmkvAuthStorage.getText(AUTH_TOKENS));

export const restoreTokensInStateMMKV = async () => readStoredTokens();

export const writeStoredTokens = (tokens: StateAuthTokens) => {
  mmkvAuthStorage.set(AUTH_TOKENS, JSON.stringify(tokens));
};

/** Keeps a fresh token set for the next start: with the app lock on, only behind the lock. */
export async function setLocalStorageTokens(tokens: StateAuthTokens): Promise<void> {
  if (!(await getIsSecurityEnabled())) return writeStoredTokens(tokens);
  const secrets = { ...tokens };
  if (await getIsBiometricsEnabled()) {
    await secureStorage.setSecrets(AUTH_WITH_BIOMETRIC, secrets, false);
  }
  await secureStorage.setSecrets(AUTH_WITH_PINCODE, secrets, false);
}

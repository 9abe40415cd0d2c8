import { secureStorage } from '@/platform/secureStorage';

import { AUTH_WITH_BIOMETRIC, AUTH_WITH_PINCODE, PIN_CODE } from './constants';
import { setIsBiometricEnabled, setIsSecurityEnabled } from './lockFlags';
import { writeStoredTokens } from './storedTokens';
import { getStateAuthTokens } from './tokens';

export async function deleteSecretsWhenPresent(key: string) {
  if (await secureStorage.hasSecrets(key)) await secureStorage.deleteSecrets(key);
}

export async function clearSecuritySecrets() {
  for (const key of [AUTH_WITH_PINCODE, AUTH_WITH_BIOMETRIC, PIN_CODE]) {
    await deleteSecretsWhenPresent(key);
  }
}

/**
 * Switches the app lock off. At every moment one complete token set can be reached: if the app ends
 * on the way, the next start finds either the lock with its secrets or the session without a lock.
 */
export async function removeSecurityOnDevice(keepTokens = true) {
  if (keepTokens) writeStoredTokens(getStateAuthTokens());
  try {
    await setIsBiometricEnabled(false);
    await setIsSecurityEnabled(false);
  } catch (failure) {
    // A logout leaves no tokens behind, not even when the flags can't be written.
    if (!keepTokens) await clearSecuritySecrets();
    throw failure;
  }
  await clearSecuritySecrets();
}

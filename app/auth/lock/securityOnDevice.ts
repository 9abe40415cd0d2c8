import { AUTH_WITH_BIOMETRIC, AUTH_WITH_PINCODE } from '@/core/session/constants';
import {
  getIsSecurityEnabled,
  setIsBiometricEnabled,
  setIsSecurityEnabled,
} from '@/core/session/lockFlags';
import { deleteSecretsWhenPresent } from '@/core/session/removeSecurity';
import {
  readStoredTokens,
  setLocalStorageTokens,
  writeStoredTokens,
} from '@/core/session/storedTokens';
import { getStateAuthTokens, isLoggedInWith } from '@/core/session/tokens';
import { secureStorage } from '@/platform/secureStorage';

/**
 * Moves tokens that still stand outside the lock behind it. They are there when the app ended while
 * the lock was switched on or off, and are never older than those behind the lock.
 */
export async function sealStoredTokens() {
  if (!(await getIsSecurityEnabled())) return;
  const tokens = readStoredTokens();
  if (!isLoggedInWith(tokens)) return;
  await setLocalStorageTokens(tokens);
  writeStoredTokens({});
}

/** Switches the app lock on; its PIN has been stored before. */
export async function setSecurityOnDevice() {
  await secureStorage.setSecrets(AUTH_WITH_PINCODE, { ...getStateAuthTokens() }, false);
  await setIsSecurityEnabled(true);
  await sealStoredTokens();
}

export async function setBiometricAuthOnDevice() {
  await secureStorage.setSecrets(AUTH_WITH_BIOMETRIC, { ...getStateAuthTokens() }, false);
  await setIsBiometricEnabled(true);
}

export async function removeBiometricAuthOnDevice() {
  await setIsBiometricEnabled(false);
  await deleteSecretsWhenPresent(AUTH_WITH_BIOMETRIC);
}

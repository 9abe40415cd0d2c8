/*
 * Gathers what the security settings show and do. The lock's state comes from an atom, biometrics
 * from useBiometrics, and the secure storage is asked whether tokens are kept for the PIN. The
 * handlers open other screens or switch biometrics.
 */
import { useAtomValue } from 'jotai';
import { useState } from 'react';

import { trackEvent } from '@/analytics';
import { useOnChange } from '@/core/effects';
import { AUTH_WITH_PINCODE } from '@/core/session/constants';
import { securityEnabledAtom } from '@/core/session/lockFlags';
import { openScreenWithPush } from '@/navigation';
import {
  REMOVE_SECURITY_SCREEN_KEY,
  RESET_PIN_STACK,
  SECURITY_ACTIVATION_SETTINGS_STACK,
  SECURITY_SETTINGS_SCREEN_KEY,
  SET_PIN_SCREEN_KEY,
} from '@/navigation/screens/security';
import { secureStorage } from '@/platform/secureStorage';

import { removeBiometricAuthOnDevice } from '../securityOnDevice';
import { reportFailure, useBiometrics } from '../useBiometrics';

function onActivateSecurity() {
  openScreenWithPush(SECURITY_ACTIVATION_SETTINGS_STACK, {
    screen: SET_PIN_SCREEN_KEY,
    params: { originSecurityFlowScreenKey: SECURITY_SETTINGS_SCREEN_KEY },
  });
  trackEvent('dappSecurity', 'createPinButton', { properties: { origin: 'settings' } });
}

/**
 * The flag is cleared before the tokens are deleted, so a failed deletion is reported with the
 * flag already off, and no event is sent.
 */
async function onRemoveBiometrics() {
  try {
    await removeBiometricAuthOnDevice();
    trackEvent('dappSecurity', 'disableBiometric');
  } catch (failure) {
    reportFailure(failure);
  }
}

export function useSecuritySettings() {
  const isSecurityEnabled = useAtomValue(securityEnabledAtom);
  // False until the storage has answered, which also keeps biometricValue false that long.
  const [isPinCodeEnabled, setIsPinCodeEnabled] = useState(false);
  const { isBiometricSupported, isBiometricLoading, isBiometricEnabled, enableBiometricOnDevice } =
    useBiometrics();

  // Switching the lock on or off changes what is stored, so the earlier answer no longer holds.
  useOnChange(isSecurityEnabled, () => {
    secureStorage.hasSecrets(AUTH_WITH_PINCODE).then(setIsPinCodeEnabled, reportFailure);
  });

  return {
    isSecurityEnabled,
    isPinCodeEnabled,
    isBiometricSupported,
    isBiometricLoading,
    biometricValue: isPinCodeEnabled && isBiometricEnabled,
    // Each way reports its own origin or failure; the switch itself only says which one is wanted.
    onChangeBiometricValue: (isOn: boolean) =>
      isOn ? enableBiometricOnDevice('settings') : onRemoveBiometrics(),
    onActivateSecurity,
    onRemoveSecurity: () => openScreenWithPush(REMOVE_SECURITY_SCREEN_KEY),
    onResetPinCodeValue: () => openScreenWithPush(RESET_PIN_STACK),
  };
}

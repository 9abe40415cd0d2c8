/*
 * Gives a component what it needs to show and switch on biometric unlocking. Support is asked of
 * the device once, on mount, while whether it is switched on comes from a shared atom. Switching
 * on keeps an order: the system prompt, then the change on the device, then the analytics event.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';

import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { messageForReport, messageOf, warn } from '@/core/logger';
import { biometricEnabledAtom } from '@/core/session/lockFlags';
import { ERROR_MESSAGES, secureStorage } from '@/platform/secureStorage';

import { promptTexts } from './restoreTokens';
import { setBiometricAuthOnDevice } from './securityOnDevice';

const isBiometricAlertCancelledError = (message = '') =>
  message.includes(ERROR_MESSAGES.BIOMETRIC_PROMPT_CANCELLED);

/** Reported without a toast: the lock stays as it was, which the screen shows. */
export function reportFailure(failure: unknown) {
  warn({
    message: loc.t('mobile_app_doctors_general_error_message'),
    trackingErrorMessage: messageForReport(failure),
    track: true,
  });
}

/** Whether the user now unlocks with biometrics too. */
async function enableBiometricOnDevice(origin: 'modal' | 'settings') {
  try {
    // A prompt that gives false ends here, before anything has changed on the device.
    if (!(await secureStorage.biometricPrompt(...promptTexts()))) return false;
    await setBiometricAuthOnDevice();
    trackEvent('dappSecurity', 'setBiometric', { properties: { origin } });
    return true;
  } catch (failure) {
    // Cancelling the prompt is the user's choice, so it isn't reported; the caller gets false
    // either way.
    if (!isBiometricAlertCancelledError(messageOf(failure))) reportFailure(failure);
    return false;
  }
}

export function useBiometrics() {
  const isBiometricEnabled = useAtomValue(biometricEnabledAtom);
  const [isBiometricSupported, setIsBiometricSupported] = useState(false);
  const [isBiometricLoading, setIsBiometricLoading] = useState(false);

  useEffect(() => {
    setIsBiometricLoading(true);
    // When the question fails, support stays false and loading still ends.
    secureStorage
      .isBiometrySupported()
      .then(setIsBiometricSupported, reportFailure)
      .finally(() => setIsBiometricLoading(false));
  }, []);

  return {
    isBiometricSupported,
    isBiometricLoading,
    setIsBiometricLoading,
    isBiometricEnabled,
    enableBiometricOnDevice,
  };
}

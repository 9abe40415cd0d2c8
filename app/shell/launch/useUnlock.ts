/*
 * Sends the PIN and the biometric way of unlocking through one guard into handleDetermineRedirect;
 * they differ in how the tokens are restored and in which loading flag is set. Both flags are
 * joined into one isLoading, for the caller and for the notice of a delay. On mount the hook also
 * starts to seal the stored tokens, and a failure there is only logged.
 */
import { useEffect, useRef } from 'react';

import { showLaunchError } from '@/auth/lock/lockErrors';
import {
  restoreTokensInStateBiometric,
  restoreTokensInStatePinCode,
} from '@/auth/lock/restoreTokens';
import { sealStoredTokens } from '@/auth/lock/securityOnDevice';
import { useAuthPinCode } from '@/auth/lock/useAuthPinCode';
import { useBiometrics } from '@/auth/lock/useBiometrics';
import { useOnChange } from '@/core/effects';
import { logErrorFromException } from '@/core/logger';
import { handleDetermineRedirect } from '@/shell/launch/determineRedirect';
import { useTellDelay } from '@/shell/launch/useTellDelay';

/** The ways through the lock; each ends in the launch that goes on from there. */
export function useUnlock() {
  // onSuccess reads pin when it runs, not when it is made, so it must not be called before
  // useAuthPinCode has returned.
  const pin = useAuthPinCode({
    onSuccess: () =>
      handleDetermineRedirect({
        restoreTokensInState: restoreTokensInStatePinCode,
        setIsLoading: pin.setIsLoading,
        setErrorMessage: showLaunchError,
      }),
  });
  const biometrics = useBiometrics();
  const { isBiometricEnabled } = biometrics;

  const isLoading = pin.isLoading || biometrics.isBiometricLoading;
  useTellDelay(isLoading, showLaunchError);

  // Two launches at once would spend the same refresh token twice, which ends the session.
  const isUnlocking = useRef(false);
  async function unlock(attempt: () => Promise<unknown>) {
    // A second attempt is dropped, not queued: its promise resolves at once and the caller gets no
    // error.
    if (isUnlocking.current) return;
    // A ref changes at once, whereas state would let a second tap through until the next render.
    isUnlocking.current = true;
    try {
      await attempt();
    } finally {
      // Also runs when the attempt rejects; otherwise one failure would block every later try
      // until the hook is mounted anew.
      isUnlocking.current = false;
    }
  }
  const verifyBiometric = () =>
    unlock(() =>
      handleDetermineRedirect({
        restoreTokensInState: restoreTokensInStateBiometric,
        setIsLoading: biometrics.setIsBiometricLoading,
        setErrorMessage: showLaunchError,
      }),
    );

  useEffect(() => {
    sealStoredTokens().catch((errorFromExceptionValue) =>
      logErrorFromException({
        errorFromExceptionValue,
        errorMessageOrigin: 'SEAL_STORED_TOKENS_ERROR',
      }),
    );
  }, []);

  useOnChange(isBiometricEnabled, () => {
    if (isBiometricEnabled) verifyBiometric();
  });

  return {
    enterPin: (code: string) => unlock(() => pin.handleOnFulFillCode(code)),
    pinError: pin.pinError,
    isLoading,
    isBiometricEnabled,
    verifyBiometric,
  };
}

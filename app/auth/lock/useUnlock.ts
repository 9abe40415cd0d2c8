import { useEffect, useRef } from 'react';

import { logErrorFromException } from '@/core/logger';
import { handleDetermineRedirect } from '@/shell/launch/determineRedirect';
import { useTellDelay } from '@/shell/launch/useTellDelay';

import { showLaunchError } from './lockErrors';
import { restoreTokensInStatePinCode } from './restoreTokens';
import { sealStoredTokens } from './securityOnDevice';
import { useAuthPinCode } from './useAuthPinCode';
import { useBiometrics } from './useBiometrics';

/** The ways through the lock; each ends in the launch that goes on from there. */
export function useUnlock() {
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
    if (isUnlocking.current) return;
    isUnlocking.current = true;
    try {
      await attempt();
    } finally {
      isUnlocking.current = false;
    }
  }
  const verifyBiometric = () => unlock(biometrics.verifyBiometric);

  useEffect(() => {
    sealStoredTokens().catch((errorFromExceptionValue) =>
      logErrorFromException({
        errorFromExceptionValue,
        errorMessageOrigin: 'SEAL_STORED_TOKENS_ERROR',
      }),
    );
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the prompt opens by itself only then
  useEffect(() => {
    if (isBiometricEnabled) verifyBiometric();
  }, [isBiometricEnabled]);

  return {
    enterPin: (code: string) => unlock(() => pin.handleOnFulFillCode(code)),
    pinError: pin.pinError,
    isLoading,
    isBiometricEnabled,
    verifyBiometric,
  };
}

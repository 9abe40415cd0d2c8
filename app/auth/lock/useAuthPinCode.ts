import { useEffect, useState } from 'react';

import { loc } from '@/core/localisation';
import { PIN_CODE } from '@/core/session/constants';
import { secureStorage } from '@/platform/secureStorage';

import { showPinError, useHideLockErrorsOnLeaving } from './lockErrors';
import { promptTexts } from './restoreTokens';

/** The last circle is seen filled before the screen changes. */
const PAUSE_BEFORE_SUCCESS = 300;

const onlyDigits = (text = '') => text.replace(/\D/g, '');

async function isCurrentPin(code: string) {
  const stored = await secureStorage.getSecrets<{ pin?: string }>(
    PIN_CODE,
    false,
    ...promptTexts(),
  );
  return onlyDigits(stored?.pin) === onlyDigits(code);
}

/** Checks an entered PIN against the stored one. */
export function useAuthPinCode({
  onSuccess = async () => undefined,
}: {
  onSuccess?: () => Promise<unknown>;
} = {}) {
  const [pinError, setPinError] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  useHideLockErrorsOnLeaving();

  // A signal, not a state: the pad must see it rise each time.
  useEffect(() => {
    if (pinError) setPinError(false);
  }, [pinError]);

  async function handleOnFulFillCode(code: string) {
    let isRight: boolean;
    try {
      isRight = await isCurrentPin(code);
    } catch {
      return;
    }
    if (!isRight) {
      showPinError(loc.t('app_for_doctors_error_message_pin'));
      return setPinError(true);
    }
    await new Promise((resolve) => setTimeout(resolve, PAUSE_BEFORE_SUCCESS));
    await onSuccess();
  }

  return { pinError, isLoading, setIsLoading, handleOnFulFillCode };
}

import { useEffect, useState } from 'react';

import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { warn } from '@/core/logger';

export const PIN_CODE_LENGHT = 4;

export interface PinEntry {
  /** Judges the complete PIN; the pad waits for it. */
  onFulfill: (pin: string) => unknown;
  /** Empties the pad and shakes it each time it turns true. */
  pinError?: boolean;
}

/** Collects the digits and hands them over; whether they are right is the caller's business. */
export function usePinCode({ onFulfill, pinError = false }: PinEntry) {
  const [pinCode, setPinCode] = useState('');
  const [hasError, setHasError] = useState(false);
  const [enablePin, setEnablePin] = useState(true);

  function handleAddPinCode(digit: string) {
    if (!enablePin) return;
    setPinCode((entered) => (entered.length < PIN_CODE_LENGHT ? entered + digit : entered));
  }

  const handleDeletePinCode = () => setPinCode((entered) => entered.slice(0, -1));

  async function handOver() {
    setEnablePin(false);
    try {
      await onFulfill(pinCode);
    } catch {
      warn({ message: loc.t('mobile_app_doctors_general_error_message'), asToast: true });
    }
    setEnablePin(true);
    setPinCode('');
  }

  useOnChange(pinCode, () => {
    if (pinCode.length === PIN_CODE_LENGHT) handOver();
  });

  useEffect(() => {
    if (!pinError) return;
    setHasError(true);
    setEnablePin(false);
    setPinCode('');
  }, [pinError]);

  return {
    pinCode,
    hasError,
    setHasError,
    enablePin,
    setEnablePin,
    handleAddPinCode,
    handleDeletePinCode,
  };
}

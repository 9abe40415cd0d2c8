/*
 * Compares a second entry with the PIN given before: the same code goes to onMatch, while another
 * one shows an error and sets pinError for 2 seconds.
 */
import { useEffect, useRef, useState } from 'react';

import { loc } from '@/core/localisation';

import { showPinError, useHideLockErrorsOnLeaving } from './lockErrors';

const ERROR_DURATION = 2000;

/** Takes the PIN a second time; only when both are the same it goes on. */
export function useRepeatedPin({
  pin,
  onMatch,
}: {
  pin: string;
  onMatch: (code: string) => Promise<void>;
}) {
  const [pinError, setPinError] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  useHideLockErrorsOnLeaving();

  async function onCodeConfirmed(code: string) {
    if (code === pin) return onMatch(code);
    setPinError(true);
    // Without this, errors at 0 and 1500 ms would clear the second mark at 2000 ms instead of
    // 3500.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setPinError(false), ERROR_DURATION);
    showPinError(loc.t('app_for_doctors_security_code_configuration_confirmation_error_text'));
  }

  return { pinError, onCodeConfirmed };
}

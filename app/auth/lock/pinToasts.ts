/*
 * Announces success in short toasts, with the caller's own message or the fixed text confirming
 * the PIN.
 */
import { loc } from '@/core/localisation';
import { success, TOAST_DURATION } from '@/core/logger';

export const showShortSuccess = (message: string) =>
  success({ message, asToast: true, toastDuration: TOAST_DURATION.SHORT });

export const showSuccessToastPin = () =>
  showShortSuccess(loc.t('app_for_doctors_security_code_configuration_confirmation_toast'));

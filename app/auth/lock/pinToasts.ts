import { loc } from '@/core/localisation';
import { showToast, success, TOAST_DURATION } from '@/core/logger';

export const showShortSuccess = (message: string) =>
  success({ message, asToast: true, toastDuration: TOAST_DURATION.SHORT });

export const showSuccessToastPin = () =>
  showShortSuccess(loc.t('app_for_doctors_security_code_configuration_confirmation_toast'));

/** Short: the next try may be right, and the way out for a forgotten PIN stands below the toast. */
export const showPinError = (message: string) =>
  showToast({ message, type: 'danger', toastDuration: TOAST_DURATION.SHORT });

import { loc } from '@/core/localisation';
import { error, isNetworkError } from '@/core/logger';

/** The form stays open with all that was typed. */
export function tellFailedSave(failure: unknown) {
  const message = failure instanceof Error ? failure.message : String(failure);
  error({
    message: isNetworkError(message) ? loc.t('mobile_connection_error_message') : message,
    asToast: true,
  });
}

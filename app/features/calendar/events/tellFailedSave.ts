import { loc } from '@/core/localisation';
import { error, isNetworkError, messageOf } from '@/core/logger';

/** The form stays open with all that was typed. */
export function tellFailedSave(failure: unknown) {
  const message = messageOf(failure);
  error({
    message: isNetworkError(message) ? loc.t('mobile_connection_error_message') : message,
    asToast: true,
  });
}

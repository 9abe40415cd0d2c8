import { loc } from '@/core/localisation';
import { isNetworkError, messageOf, warn } from '@/core/logger';

/** The store tells about answers that are errors; that there was no answer is told here. */
export function tellNetworkFailure(failure: unknown) {
  if (isNetworkError(messageOf(failure))) {
    warn({ message: loc.t('mobile_connection_error_message'), asToast: true });
  }
}

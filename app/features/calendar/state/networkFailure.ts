import { loc } from '@/core/localisation';
import { isNetworkError, warn } from '@/core/logger';

/** The store tells about answers that are errors; that there was no answer is told here. */
export function tellNetworkFailure(failure: unknown) {
  const message = failure instanceof Error ? failure.message : '';
  if (isNetworkError(message)) {
    warn({ message: loc.t('mobile_connection_error_message'), asToast: true });
  }
}

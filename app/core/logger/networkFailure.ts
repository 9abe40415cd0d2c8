import { loc } from '../localisation';
import { isNetworkError, messageOf, warn } from '.';

/** For whoever sends a request: the store tells what a server refused, but not that none was reached. */
export function tellNetworkFailure(failure: unknown): void {
  if (isNetworkError(messageOf(failure))) {
    warn({ message: loc.t('mobile_connection_error_message'), asToast: true });
  }
}

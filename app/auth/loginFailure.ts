import { loc } from '@/core/localisation';
import { isNetworkError, logErrorFromException, messageOf, warn } from '@/core/logger';

interface Failure {
  failure: unknown;
  origin: string;
}

/** The request layer has shown what a server refused; it can't tell that none was reached. */
export function reportLoginFailure({ failure, origin }: Failure) {
  if (isNetworkError(messageOf(failure))) {
    warn({ message: loc.t('mobile_connection_error_message'), asToast: true });
  }
  logErrorFromException({ errorFromExceptionValue: failure, errorMessageOrigin: origin });
}

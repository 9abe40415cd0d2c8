import { loc } from '@/core/localisation';
import { error, isNetworkError, messageOf, warn } from '@/core/logger';
import { getIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { NoAnswerError } from '@/store/link/openOperations';

/** What is wrong with the values; the message says it to the user. */
export class FormWarning extends Error {}

/** The user has to decide something before the save can go on. */
export class Undecided extends FormWarning {
  constructor(
    message: string,
    readonly ask: (saveAgain: () => void) => void,
  ) {
    super(message);
  }
}

function explain(message: string) {
  if (isNetworkError(message)) return loc.t('mobile_connection_error_message');
  // The session is being renewed; the refusal itself has no words for the user.
  if (getIsAccessTokenExpired()) return loc.t('mobile_app_doctors_general_error_message');
  return message;
}

/** The form stays open with all that was typed. A form may have words of its own for any failure. */
export function tellFailedSave(failure: unknown, text?: string) {
  // The session has ended under way, which has been told; the server still gets the change.
  if (failure instanceof NoAnswerError && !getIsAccessTokenExpired()) return;
  if (failure instanceof FormWarning) warn({ message: failure.message, asToast: true });
  else error({ message: text ?? explain(messageOf(failure)), asToast: true });
}

import { loadCulture, loc } from '@/core/localisation';
import { messageForReport } from '@/core/logger';
import { within } from '@/core/utils/within';

export const BAD_REQUEST = 400;
export const UNAUTHORIZED = 401;
const PAYMENT_REQUIRED = 402;
export const FORBIDDEN = 403;
const NOT_FOUND = 404;

const ERROR_MESSAGE_TRACKING_LANGUAGE = 'en-US';
const ERROR_MESSAGE_PARSING_ERROR_RESPONSE = 'ERROR_MESSAGE_PARSING_ERROR_RESPONSE';

export function describeParsingError(failure: unknown) {
  return `${ERROR_MESSAGE_PARSING_ERROR_RESPONSE} ${messageForReport(failure)}`;
}

export const GENERAL_ERROR_KEY = 'mobile_app_doctors_general_error_message';
export const SUBSCRIPTION_EXPIRED_KEY =
  'your_subscription_has_expired_please_update_your_payment_details_to_keep_using_kelvora';

const KEYS_BY_STATUS: Record<number, string> = {
  [PAYMENT_REQUIRED]: SUBSCRIPTION_EXPIRED_KEY,
  [FORBIDDEN]: 'no_tiene_permisos_para_realizar_esta_accion',
  [NOT_FOUND]: 'an_error_has_occurred_not_found',
};

const isClientErrorStatus = (status: number) => status >= BAD_REQUEST && status < 500;

const getErrorTranslationKey = (status: number, serverMessage: string | undefined) =>
  KEYS_BY_STATUS[status] ?? (isClientErrorStatus(status) ? serverMessage : GENERAL_ERROR_KEY);

/** The user is told, or logged out, only after the report has its words. */
const LONGEST_WAIT_FOR_WORDS = 1000;

/** Reports are written in English; that table is only loaded when the first one is. */
export async function translateForReport(key: string) {
  try {
    const table = Promise.resolve(loadCulture(ERROR_MESSAGE_TRACKING_LANGUAGE));
    await within(LONGEST_WAIT_FOR_WORDS, table, 'No answer');
  } catch {
    // Offline the table may not come: the status is reported then.
  }
  return loc.fixedT(ERROR_MESSAGE_TRACKING_LANGUAGE, key);
}

/**
 * The text for the user, and its English form for the error report. A message may itself be a key; else
 * the user reads the server's own words, which may name a patient and so aren't reported.
 */
export async function getLocalizedAndTrackingErrorMessages(
  status: number,
  serverMessage?: string,
  parsingError?: string,
) {
  if (parsingError) {
    return {
      localeTranslatedErrorMessage: loc.t(GENERAL_ERROR_KEY),
      trackingErrorMessage: parsingError,
    };
  }
  const key = getErrorTranslationKey(status, serverMessage) ?? '';
  return {
    localeTranslatedErrorMessage: loc.fromServer(key) || serverMessage || loc.t(GENERAL_ERROR_KEY),
    trackingErrorMessage: (await translateForReport(key)) || `Refused with status ${status}`,
  };
}

import { loadCulture, loc } from '@/core/localisation';
import { within } from '@/core/utils/within';

export const BAD_REQUEST = 400;
export const UNAUTHORIZED = 401;
export const PAYMENT_REQUIRED = 402;
export const FORBIDDEN = 403;
export const NOT_FOUND = 404;

export const ERROR_MESSAGE_TRACKING_LANGUAGE = 'en-US';
export const ERROR_MESSAGE_PARSING_ERROR_RESPONSE = 'ERROR_MESSAGE_PARSING_ERROR_RESPONSE';

export function describeParsingError(failure: unknown) {
  const reason = failure instanceof Error ? failure.message : String(failure);
  return `${ERROR_MESSAGE_PARSING_ERROR_RESPONSE} ${reason}`;
}

export const GENERAL_ERROR_KEY = 'mobile_app_doctors_general_error_message';
export const SUBSCRIPTION_EXPIRED_KEY =
  'your_subscription_has_expired_please_update_your_payment_details_to_keep_using_kelvora';

const KEYS_BY_STATUS: Record<number, string> = {
  [PAYMENT_REQUIRED]: SUBSCRIPTION_EXPIRED_KEY,
  [FORBIDDEN]: 'no_tiene_permisos_para_realizar_esta_accion',
  [NOT_FOUND]: 'an_error_has_occurred_not_found',
};

export const isClientErrorStatus = (status: number) => status >= BAD_REQUEST && status < 500;

const getErrorTranslationKey = (status: number, serverMessage: string | undefined) =>
  KEYS_BY_STATUS[status] ?? (isClientErrorStatus(status) ? serverMessage : GENERAL_ERROR_KEY);

/** A message may itself be a key; without a text the server's own words stand in for it. */
async function findText(
  translate: (key: string) => string | Promise<string>,
  key = '',
  serverMessage = '',
) {
  return (await translate(key)) || serverMessage || translate(GENERAL_ERROR_KEY);
}

/** The user is told, or logged out, only after the report has its words. */
const LONGEST_WAIT_FOR_WORDS = 1000;

/** Reports are written in English; that table is only loaded when the first one is. */
export async function translateForReport(key: string) {
  try {
    const table = Promise.resolve(loadCulture(ERROR_MESSAGE_TRACKING_LANGUAGE));
    await within(LONGEST_WAIT_FOR_WORDS, table, 'No answer');
  } catch {
    // Offline the table may not come: the server's own words are reported then.
  }
  return loc.fixedT(ERROR_MESSAGE_TRACKING_LANGUAGE, key);
}

/** The text for the user, and its English form for the error report. */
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
  const key = getErrorTranslationKey(status, serverMessage);
  return {
    localeTranslatedErrorMessage: await findText(loc.fromServer, key, serverMessage),
    trackingErrorMessage: await findText(translateForReport, key, serverMessage),
  };
}

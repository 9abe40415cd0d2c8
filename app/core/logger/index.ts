/*
 * Sends the app's messages to up to three places: the developer console, the error tracker and a
 * toast. `error` and `warn` reach the tracker and the screen only when the call asks for it,
 * whereas `logErrorFromException` reports on its own unless the failure is an expected one. The
 * console is silent in shipped builds, so there an `error` or `warn` with neither `track` nor
 * `asToast` leaves no trace.
 */
import * as errorTracking from '../errorTracking';
import { getIsAccessTokenExpired } from '../session/expiredFlag';
import { developerConsole } from './developerConsole';
import {
  isNetworkError,
  messageForReport,
  messageOf,
  removeNetworkErrorPrefixes,
} from './messages';
import { showToast, TOAST_DURATION } from './toasts';

export {
  isNetworkError,
  isNotFound,
  isRefusal,
  messageForReport,
  messageOf,
  RefusedError,
} from './messages';
export {
  showToast,
  TOAST_DURATION,
  TOAST_POSITION,
  type ToastOptions,
} from './toasts';

const LOG_TYPES = {
  error: 'error: ',
  warn: 'warn: ',

  info: 'info: ',
  success: 'success: ',
} as const;

type Entry = { message?: string; asToast?: boolean; track?: boolean; data?: unknown };

export function error({ message, asToast, track, data }: Entry): void {
  // Stripped once up front, so console, report and toast all carry the same text; a missing
  // message becomes an empty one.
  const text = removeNetworkErrorPrefixes(message);
  developerConsole.error(LOG_TYPES.error, text);
  if (track) errorTracking.trackError({ message: text, data });
  if (asToast) showToast({ message: text, type: 'danger' });
}

/** `trackingErrorMessage` is what gets reported when the message is a translated one. */
export function warn({
  message = '',
  asToast,
  toastId = message,
  track,
  data,
  trackingErrorMessage,
}: Entry & { trackingErrorMessage?: string; toastId?: string }): void {
  developerConsole.log(LOG_TYPES.warn, message);
  // `||` rather than `??`, so an empty `trackingErrorMessage` also gives way to the message.
  if (track) errorTracking.trackError({ message: trackingErrorMessage || message, data });
  // Whoever says the same in another place can take it back.
  if (asToast) showToast({ message, type: 'warning', id: toastId });
}

function info(message: unknown, extra: unknown = ''): void {
  developerConsole.log(LOG_TYPES.info, message, extra);
}

export function success({
  message,
  asToast,
  toastDuration = TOAST_DURATION.LONG,
}: {
  message: string;
  asToast?: boolean;
  toastDuration?: number;
}): void {
  developerConsole.log(LOG_TYPES.success, message);
  if (asToast) showToast({ message, type: 'info', toastDuration });
}

/** Reports what was caught, unless the network or an expired session explains it. */
export function logErrorFromException({
  errorFromExceptionValue,
  errorMessageOrigin,
  data,
}: {
  errorFromExceptionValue: unknown;
  errorMessageOrigin?: string;
  data?: unknown;
}): void {
  // Comes before any output, so an expected failure reaches neither the console nor the tracker.
  if (isNetworkError(messageOf(errorFromExceptionValue)) || getIsAccessTokenExpired()) return;
  developerConsole.error(errorMessageOrigin, errorFromExceptionValue);
  // Only the report is reworded: a `RefusedError` gives its `forReport` text, while the console
  // call above gets the raw value.
  const text = messageForReport(errorFromExceptionValue);
  errorTracking.trackError({
    message: errorMessageOrigin ? `${errorMessageOrigin}: ${text}` : text,
    data,
  });
}

export function setBreadcrumb(breadcrumb: errorTracking.Breadcrumb): void {
  errorTracking.setBreadcrumb(breadcrumb);
}

export function defineUser(user: errorTracking.TrackedUser): void {
  errorTracking.setUser(user);
  // The log line shows three chosen fields, though the tracker has received the whole user.
  const { countryCode, kelvoraUserId, userType } = user;
  info('User defined: ', { countryCode, kelvoraUserId, userType });
}

export function clearUser(): void {
  errorTracking.clearUser();
}

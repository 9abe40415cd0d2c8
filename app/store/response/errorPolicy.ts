import { RefusedError, setBreadcrumb, warn } from '@/core/logger';
import { getAuthorization } from '@/core/session/tokens';
import { getUnreadId } from '@/core/toastChannel';

import { USER_NOT_FOUND_IN_SAAS_ERROR_MESSAGE } from '../link/headers';
import { isQuiet, wasDropped } from '../link/openOperations';
import { isLoggingOut } from '../logout';
import { isTokenAccepted } from '../session/isTokenAccepted';
import { shouldShowToast, shouldTrackError } from './exclusions';
import { handleAccessTokenExpiration } from './expiry';
import { forceLogoutWithError } from './forceLogout';
import { getLocalizedAndTrackingErrorMessages } from './messages';
import {
  getParsedResponse,
  isInvalidAccessToken,
  isRenewalRefused,
  shouldLogoutUser,
} from './parsedResponse';

/**
 * The request's fields for the report, each with the kind of its value: the value itself may be a
 * credential, a patient's name or gender, or a note. An upload isn't reported.
 */
function describeRequest(body: RequestInit['body']) {
  if (!body) return {};
  if (typeof body !== 'string') return undefined;
  try {
    return JSON.parse(body, (_name, value) => (typeof value === 'object' ? value : typeof value));
  } catch {
    return undefined;
  }
}

const isRead = ({ method = 'GET' }: RequestInit) => method === 'GET';

/**
 * Whether the session that the request belonged to is over: its tokens have been renewed since, or
 * given up. Such a refusal says nothing of the present session.
 */
const isOutdated = (authorization: string | null) =>
  isLoggingOut() || (authorization && authorization !== getAuthorization());

/**
 * Ends quietly when the session is renewed or ended; otherwise shows, reports and throws. What is
 * refused with a token that has just been renewed isn't refused for its age.
 */
export async function handleError(
  response: Response,
  request: RequestInit,
  isRenewed: boolean,
): Promise<void> {
  const parsed = await getParsedResponse(response);
  const { url, status, errorMessageFromResponse, parsingError } = parsed;
  setBreadcrumb({ type: 'Request', breadcrumb: url, metaData: { status } });

  const authorization = new Headers(request.headers).get('authorization');
  if (isRenewalRefused(parsed, request)) {
    // A renewal whose answer was lost has spent the refresh token: the present token may still be good.
    const isOver = !isOutdated(authorization) && !(await isTokenAccepted());
    if (isOver) await forceLogoutWithError({ url, status });
    return;
  }
  // Without a token, as at a login, the refusal is an ordinary failure.
  if (authorization && isInvalidAccessToken(parsed)) {
    if (isOutdated(authorization)) return;
    if (shouldLogoutUser(parsed)) {
      return forceLogoutWithError({
        url,
        status,
        customErrorMessage: errorMessageFromResponse,
        trackingCustomErrorMessage: USER_NOT_FOUND_IN_SAAS_ERROR_MESSAGE,
        isUserNotFoundInSaas: true,
      });
    }
    if (!isRenewed) return handleAccessTokenExpiration(authorization);
  }

  const { localeTranslatedErrorMessage, trackingErrorMessage } =
    await getLocalizedAndTrackingErrorMessages(status, errorMessageFromResponse, parsingError);
  warn({
    message: localeTranslatedErrorMessage,
    // What belongs to a session that has ended may name a patient, and somebody else may read it.
    asToast: shouldShowToast(url) && !wasDropped(request.signal) && !isQuiet(request.signal),
    toastId: isRead(request) ? getUnreadId(localeTranslatedErrorMessage) : undefined,
    track: shouldTrackError(url, trackingErrorMessage),
    data: { request: describeRequest(request.body), response: { url, status } },
    trackingErrorMessage,
  });
  throw new RefusedError(localeTranslatedErrorMessage, trackingErrorMessage, status);
}

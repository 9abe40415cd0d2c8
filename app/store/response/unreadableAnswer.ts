import { loc } from '@/core/localisation';
import { warn } from '@/core/logger';
import { withoutQuery } from '@/platform/http';

import { isQuiet } from '../link/openOperations';
import { shouldShowToast, shouldTrackError } from './exclusions';
import { describeParsingError, GENERAL_ERROR_KEY } from './messages';

/** A good status with a page, half an answer or another kind of data: nothing that a screen can use. */
export function handleUnreadableAnswer(
  response: Pick<Response, 'url' | 'status'>,
  failure: unknown,
  { signal }: RequestInit = {},
): Error {
  const { status } = response;
  const url = withoutQuery(response.url);
  const message = loc.t(GENERAL_ERROR_KEY);
  const trackingErrorMessage = describeParsingError(failure);
  warn({
    message,
    asToast: shouldShowToast(url) && !isQuiet(signal),
    track: shouldTrackError(url, trackingErrorMessage),
    data: { response: { url, status } },
    trackingErrorMessage,
  });
  return new Error(message);
}

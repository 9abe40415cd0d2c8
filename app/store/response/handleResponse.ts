import { handleError } from './errorPolicy';

/**
 * Every answer passes here before a link reads it. A failed one is shown, reported and thrown by the
 * error policy; where that only renews or ends the session, the failed answer goes back to the link.
 */
export async function handleResponse(
  response: Response | undefined,
  request: RequestInit,
  isRenewed = false,
) {
  if (response && !response.ok) await handleError(response, request, isRenewed);
  return response;
}

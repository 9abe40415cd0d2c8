/*
 * Ends a session that the server no longer accepts: it warns the user, records the event, then
 * logs out and resets the store. Refusals that arrive while this is under way share the one
 * logout.
 */
import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { warn } from '@/core/logger';

import { logoutAndResetStore } from '../logout';
import { translateForReport } from './messages';

const LOGGED_OUT_KEY = 'mobile_app_doctors_logged_out_message';

interface ForcedLogout {
  url?: string;
  status?: number;
  customErrorMessage?: string;
  trackingCustomErrorMessage?: string;
  isUserNotFoundInSaas?: boolean;
  asToast?: boolean;
}

async function leave({
  url = '',
  status,
  customErrorMessage = '',
  trackingCustomErrorMessage = '',
  isUserNotFoundInSaas = false,
  asToast = true,
}: ForcedLogout) {
  // The warning waits for its English text unless the caller has brought one, and it comes before
  // the logout.
  warn({
    message: customErrorMessage || loc.t(LOGGED_OUT_KEY),
    trackingErrorMessage: trackingCustomErrorMessage || (await translateForReport(LOGGED_OUT_KEY)),
    asToast,
    track: true,
    data: { url, status: status ?? '' },
  });
  trackEvent('dappAuth', isUserNotFoundInSaas ? 'logoutUserNotFoundInSaas' : 'logoutForce', {
    properties: { origin: url },
  });
  await logoutAndResetStore({ skipTokenDelete: true });
}

let leaving: Promise<void> | undefined;

/**
 * Says why, once for a burst of refusals, and ends the session. The tokens are no longer valid, so the
 * server isn't told.
 */
export function forceLogoutWithError(details: ForcedLogout): Promise<void> {
  // The first caller's details count; those of later callers are dropped while `leaving` is set.
  // It is cleared after a failure too, so that a later refusal can try again.
  leaving ??= leave(details).finally(() => {
    leaving = undefined;
  });
  return leaving;
}

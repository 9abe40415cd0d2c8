import { loc } from '@/core/localisation';
import { warn } from '@/core/logger';

import { logoutAndResetStore } from '../logout';
import { translateForReport } from './messages';

const LOGGED_OUT_KEY = 'mobile-app-doctors-logged-out-message';

interface ForcedLogout {
  url?: string;
  status?: number;
  customErrorMessage?: string;
  trackingCustomErrorMessage?: string;
  isUserNotFoundInSaas?: boolean;
  asToast?: boolean;
}

/** Says why, and ends the session; the tokens are no longer valid, so the server isn't told. */
export async function forceLogoutWithError({
  url = '',
  status,
  customErrorMessage = '',
  trackingCustomErrorMessage = '',
  asToast = true,
}: ForcedLogout) {
  warn({
    message: customErrorMessage || loc.t(LOGGED_OUT_KEY),
    trackingErrorMessage: trackingCustomErrorMessage || (await translateForReport(LOGGED_OUT_KEY)),
    asToast,
    track: true,
    data: { url, status: status ?? '', customErrorMessage },
  });
  await logoutAndResetStore({ skipTokenDelete: true });
}

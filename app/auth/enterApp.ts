import { getIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { hideToast } from '@/core/toastChannel';
import { resetScreen } from '@/navigation';
import { LOGGED_IN_SCREEN_STACK_KEY, SELECT_DOCTOR_SCREEN } from '@/navigation/screens/shell';

/**
 * Leads on from a login. When the server has refused the new token already, a launch is renewing it and
 * finds the way by itself.
 */
export function enterApp() {
  // It may still say that the session before has ended.
  hideToast();
  if (getIsAccessTokenExpired()) return;
  resetScreen(LOGGED_IN_SCREEN_STACK_KEY, { screen: SELECT_DOCTOR_SCREEN });
}

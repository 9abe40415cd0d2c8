import { showBootSplash } from '@/shell/bootSplashState';
import { resetScreen } from '@/shell/navigation';
import { LAUNCH_SCREEN_KEY } from '@/shell/screenKeys';

import { getIsAccessTokenExpired, setIsAccessTokenExpired } from './expiredFlag';
import { getAuthorization } from './tokens';

/**
 * Sends the app back to its launch, which renews the tokens. A burst of refusals does so once, and
 * one that comes after the renewal speaks of a token that is gone already.
 */
export function handleAccessTokenExpiration(refusedAuthorization: string) {
  if (getIsAccessTokenExpired() || refusedAuthorization !== getAuthorization()) return;
  showBootSplash();
  setIsAccessTokenExpired(true);
  resetScreen(LAUNCH_SCREEN_KEY);
}

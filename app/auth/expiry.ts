import { showBootSplash } from '@/shell/bootSplashState';
import { resetScreen } from '@/shell/navigation';
import { LAUNCH_SCREEN_KEY } from '@/shell/screenKeys';

import { getIsAccessTokenExpired, setIsAccessTokenExpired } from './expiredFlag';

/** Sends the app back to its launch, which renews the tokens; a burst of refusals does so once. */
export function handleAccessTokenExpiration() {
  if (getIsAccessTokenExpired()) return;
  showBootSplash();
  setIsAccessTokenExpired(true);
  resetScreen(LAUNCH_SCREEN_KEY);
}

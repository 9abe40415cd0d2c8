import { showBootSplash } from '@/core/bootSplashState';
import { getIsAccessTokenExpired, setIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { relaunchWhenFree } from '@/core/session/relaunch';
import { getAuthorization } from '@/core/session/tokens';
import { resetScreen } from '@/navigation';
import { LAUNCH_SCREEN_KEY } from '@/navigation/screens/shell';

/**
 * Sends the app back to its launch, which renews the tokens. A burst of refusals does so once, and
 * one that comes after the renewal speaks of a token that is gone already.
 */
export function handleAccessTokenExpiration(refusedAuthorization: string) {
  if (getIsAccessTokenExpired() || refusedAuthorization !== getAuthorization()) return;
  setIsAccessTokenExpired(true);
  relaunchWhenFree(() => {
    // A logout meanwhile has led away already.
    if (!getIsAccessTokenExpired()) return;
    showBootSplash();
    resetScreen(LAUNCH_SCREEN_KEY);
  });
}

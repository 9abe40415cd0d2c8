/*
 * Renews the session and opens the logged-in screens, unless the upgrade wall stops the launch
 * first. The tokens must already be in the state, as the refresh token is read from there. The
 * initial link comes last, after the reset of the screens.
 */
import { ServerError } from '@apollo/client/errors';

import { CODE_TYPE } from '@/auth/codeTypes';
import { setupUserProfile } from '@/auth/session/profile';
import { handleSSOToken } from '@/auth/tokenExchange';
import { setIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { getStateAuthTokens, getUserIsLoggedIn } from '@/core/session/tokens';
import { resetScreen } from '@/navigation';
import { LOGGED_IN_SCREEN_STACK_KEY, UPGRADE_WALL_SCREEN_KEY } from '@/navigation/screens/shell';

import { handleInitialLink } from '../links/dynamicLinks';
import { stopAtUpgradeWall } from '../upgradeWall/checkUpgradeWall';
import { findFirstScreen } from './findFirstScreen';

export async function refreshAndRedirect() {
  const showWall = () => setTimeout(() => resetScreen(UPGRADE_WALL_SCREEN_KEY), 10);
  if (await stopAtUpgradeWall(showWall)) return;
  setupUserProfile({ fetchPolicy: 'cache-only' });
  const { refreshToken = '' } = getStateAuthTokens();
  await handleSSOToken({ codeType: CODE_TYPE.refreshToken, code: refreshToken }).catch(
    (failure) => {
      // Refused without a logout: the present token is good for a while.
      if (!ServerError.is(failure) || !getUserIsLoggedIn()) throw failure;
      // Reached only when a server refused and the user is still logged in. Other failures go on
      // to the caller.
      setIsAccessTokenExpired(false);
    },
  );
  resetScreen(LOGGED_IN_SCREEN_STACK_KEY, { screen: findFirstScreen() });
  handleInitialLink();
}

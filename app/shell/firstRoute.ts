import { readStoredTokens } from '@/auth/storedTokens';

import { isHostSaved } from './launch/findFirstScreen';
import { LAUNCH_SCREEN_KEY, LOGGED_OUT_SCREEN_STACK_KEY } from './screenKeys';

/** Whoever has never signed in here has nothing to launch; a session behind the lock has a host. */
export const findFirstRoute = () =>
  readStoredTokens().refreshToken || isHostSaved()
    ? LAUNCH_SCREEN_KEY
    : LOGGED_OUT_SCREEN_STACK_KEY;

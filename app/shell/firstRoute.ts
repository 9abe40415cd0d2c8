import { getDefaultStore } from 'jotai';

import { securityEnabledAtom } from '@/auth/lock/flags';
import { readStoredTokens } from '@/auth/storedTokens';

import { isHostSaved } from './launch/findFirstScreen';
import { LAUNCH_SCREEN_KEY, LOGGED_OUT_SCREEN_STACK_KEY } from './screenKeys';

/** Whoever has never signed in here has nothing to launch. Behind the app lock there is a session. */
export function findFirstRoute() {
  const isLocked = getDefaultStore().get(securityEnabledAtom);
  const isKnown = isLocked || readStoredTokens().refreshToken || isHostSaved();
  return isKnown ? LAUNCH_SCREEN_KEY : LOGGED_OUT_SCREEN_STACK_KEY;
}

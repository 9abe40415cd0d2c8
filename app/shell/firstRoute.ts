import { getDefaultStore } from 'jotai';

import { securityEnabledAtom } from '@/core/session/lockFlags';
import { readStoredTokens } from '@/core/session/storedTokens';
import { LAUNCH_SCREEN_KEY, LOGGED_OUT_SCREEN_STACK_KEY } from '@/navigation/screens/shell';

import { isHostSaved } from './launch/findFirstScreen';

/** Whoever has never signed in here has nothing to launch. Behind the app lock there is a session. */
export function findFirstRoute() {
  const isLocked = getDefaultStore().get(securityEnabledAtom);
  const isKnown = isLocked || readStoredTokens().refreshToken || isHostSaved();
  return isKnown ? LAUNCH_SCREEN_KEY : LOGGED_OUT_SCREEN_STACK_KEY;
}

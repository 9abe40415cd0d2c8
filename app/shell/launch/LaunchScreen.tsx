import { useEffect } from 'react';

import { CODE_TYPE } from '@/auth/codeTypes';
import { readStoredTokens } from '@/auth/storedTokens';
import { handleSSOToken } from '@/auth/tokenExchange';
import { setStateAuthTokens } from '@/auth/tokens';

import { resetScreen } from '../navigation';
import { LOGGED_IN_SCREEN_STACK_KEY, LOGGED_OUT_SCREEN_STACK_KEY } from '../screenKeys';

/** Renews a stored session; without one the user signs in. */
async function decideWhereToGo() {
  const tokens = readStoredTokens();
  if (!tokens.refreshToken) return resetScreen(LOGGED_OUT_SCREEN_STACK_KEY);
  setStateAuthTokens(tokens);
  await handleSSOToken({ codeType: CODE_TYPE.refreshToken, code: tokens.refreshToken });
  resetScreen(LOGGED_IN_SCREEN_STACK_KEY);
}

export function LaunchScreen() {
  useEffect(() => {
    decideWhereToGo().catch(() => resetScreen(LOGGED_OUT_SCREEN_STACK_KEY));
  }, []);
  return null;
}

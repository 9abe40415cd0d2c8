import { useState } from 'react';

import { getStateAuthTokens, isLoggedInWith } from '@/core/session/tokens';

/** A screen's own copy of the token set, which neither follows nor changes the one in use. */
export function useAuthTokens() {
  const [tokens, setAuthTokens] = useState(getStateAuthTokens);
  return { ...tokens, setAuthTokens, isUserLoggedIn: isLoggedInWith(tokens) };
}

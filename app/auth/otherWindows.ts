import { onChangeElsewhere, startWindowAnew } from '@/platform/otherWindows';
import { persistor } from '@/store/client/persistence';
import { AUTH_STORAGE_ID } from '@/store/client/storage';

import { AUTH_TOKENS } from './constants';
import { parseTokens } from './storedTokens';
import { getUserIsLoggedIn, isLoggedInWith, setStateAuthTokens } from './tokens';

/**
 * A window goes on with the tokens that another one has renewed. Where another one has logged in or out,
 * it starts anew, so that it never shows one user's data to the next.
 */
export const followOtherWindows = () =>
  onChangeElsewhere(AUTH_STORAGE_ID, AUTH_TOKENS, (text) => {
    const tokens = parseTokens(text);
    const isLoggedIn = isLoggedInWith(tokens);
    if (isLoggedIn && getUserIsLoggedIn()) return setStateAuthTokens(tokens);
    if (isLoggedIn === getUserIsLoggedIn()) return;
    persistor.cancel();
    startWindowAnew();
  });

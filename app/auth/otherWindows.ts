import { AUTH_STORAGE_ID } from '@/core/encryptedStorage';
import { AUTH_TOKENS, AUTH_WITH_PINCODE } from '@/core/session/constants';
import { parseTokens } from '@/core/session/storedTokens';
import { getUserIsLoggedIn, isLoggedInWith, setStateAuthTokens } from '@/core/session/tokens';
import { onChangeElsewhere, startWindowAnew } from '@/platform/otherWindows';
import { SECRETS_ID } from '@/platform/secureStorage.types';

/** What this window still has to store belongs to the session before. */
async function startAnew() {
  try {
    const { persistor } = await import('@/store/client/persistence');
    persistor.cancel();
  } finally {
    startWindowAnew();
  }
}

/** A window that is still launching has no tokens yet: only the ones before tell a login from a renewal. */
function followTokens(text: string | undefined, before: string | undefined) {
  const tokens = parseTokens(text);
  if (isLoggedInWith(tokens) !== isLoggedInWith(parseTokens(before))) return startAnew();
  if (getUserIsLoggedIn()) setStateAuthTokens(tokens);
}

/** Tokens behind the app lock go when another window logs out or switches the lock off. */
function followLock(text: string | undefined) {
  if (text === undefined) return startAnew();
  if (getUserIsLoggedIn()) setStateAuthTokens(parseTokens(text));
}

/**
 * A window goes on with the tokens that another one has renewed. Where another one has logged in or out,
 * it starts anew, so that it never shows one user's data to the next.
 */
export function followOtherWindows() {
  const unsubscribers = [
    onChangeElsewhere(AUTH_STORAGE_ID, AUTH_TOKENS, followTokens),
    onChangeElsewhere(SECRETS_ID, AUTH_WITH_PINCODE, followLock),
  ];
  return () => {
    for (const unsubscribe of unsubscribers) unsubscribe();
  };
}

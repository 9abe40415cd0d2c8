import { oneWindowAtATime } from '@/platform/otherWindows';

import { getIsSecurityEnabled } from './lockFlags';
import { readStoredTokens } from './storedTokens';
import { getAuthorization, getUserIsLoggedIn, setStateAuthTokens } from './tokens';

type Exchange = () => Promise<void>;
let exchange: Exchange | undefined;
let renewal: Promise<void> | undefined;

/** While signed-in screens are open, an expired session is renewed behind them by this exchange. */
export function renewSessionWith(tokenExchange: Exchange) {
  exchange = tokenExchange;
  return () => {
    exchange = undefined;
  };
}

async function renew(refused: string) {
  // An expired session of a locked app asks for the PIN again.
  if (await getIsSecurityEnabled()) return;
  // Two windows that spend the same refresh token would end the session.
  await oneWindowAtATime('launch', async () => {
    const stored = readStoredTokens();
    // A logout empties them first: what is refused until it is done must not sign the user in again.
    if (!stored.refreshToken || !getUserIsLoggedIn()) return;
    setStateAuthTokens(stored);
    if (getAuthorization() === refused) await exchange?.();
  });
}

/**
 * Renews an expired session once for a burst of refusals, so that nobody loses what they are writing.
 * Gives the header to ask again with, or nothing where only a new launch can help.
 */
export async function renewAuthorization(refused: string): Promise<string | undefined> {
  if (getAuthorization() === refused) {
    renewal ??= renew(refused).finally(() => {
      renewal = undefined;
    });
    await renewal;
  }
  const renewed = getAuthorization();
  return getUserIsLoggedIn() && renewed !== refused ? renewed : undefined;
}

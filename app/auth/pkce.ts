import { textToBase64 } from '@/platform/base64';
import { randomHex, sha256Hex } from '@/platform/crypto';
import { getStoreClient } from '@/store';
import { SET_PKCE_DATA } from '@/store/auth/mutations';
import { GET_PKCE_DATA } from '@/store/auth/queries';

export const DEFAULT_CODE_CHALLENGE_METHOD = 'S256';

const NO_PAIR = { pkceCodeVerifier: '', pkceCodeChallenge: '' };
const STATE_LENGTH = 32;

/**
 * The secrets of a login: the verifier proves that its code was asked for here. A new pair is made
 * and kept unless only the last one is wanted. The server checks the base64 form of the digest's
 * hexadecimal text.
 */
export async function getPkceData({ cacheOnly = false } = {}) {
  const client = await getStoreClient();
  if (cacheOnly) return client.readQuery({ query: GET_PKCE_DATA }) ?? NO_PAIR;

  const pkceCodeVerifier = textToBase64(randomHex(32));
  const pkceCodeChallenge = textToBase64(await sha256Hex(pkceCodeVerifier));
  const pair = { pkceCodeVerifier, pkceCodeChallenge };
  await client.mutate({ mutation: SET_PKCE_DATA, variables: pair });
  return pair;
}

/** What a redirect must bring back to belong to this pair's login; as random as the pair itself. */
export const getLoginState = ({ pkceCodeChallenge }: { pkceCodeChallenge: string }) =>
  pkceCodeChallenge.slice(0, STATE_LENGTH);

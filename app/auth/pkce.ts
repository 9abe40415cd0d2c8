import { textToBase64 } from '@/platform/base64';
import { randomHex, sha256Hex } from '@/platform/crypto';

/**
 * The secrets of one login: the verifier proves that the code was asked for here, and the state that
 * the redirect answers this very login. The server checks the base64 form of the digest's hex text.
 */
export async function createPkcePair() {
  const pkceCodeVerifier = randomHex(32);
  const pkceCodeChallenge = textToBase64(await sha256Hex(pkceCodeVerifier));
  return { pkceCodeVerifier, pkceCodeChallenge, state: randomHex(16) };
}

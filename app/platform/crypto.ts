import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';

export { randomUUID } from 'expo-crypto';

/** Secure random bytes, two digits for each. */
export function randomHex(byteCount: number): string {
  return Array.from(getRandomBytes(byteCount), toHex).join('');
}

/** The digest of a text's UTF-8 bytes in lower-case digits. */
export function sha256Hex(text: string): Promise<string> {
  return digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
}

const toHex = (byte: number) => byte.toString(16).padStart(2, '0');

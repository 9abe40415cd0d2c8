import { mmkvAuthStorage } from '@/store/client/storage';

import { AUTH_TOKENS } from './constants';
import type { StateAuthTokens } from './tokens';

export function readStoredTokens(): StateAuthTokens {
  const text = mmkvAuthStorage.getText(AUTH_TOKENS);
  return text ? JSON.parse(text) : {};
}

export const writeStoredTokens = (tokens: StateAuthTokens) =>
  mmkvAuthStorage.set(AUTH_TOKENS, JSON.stringify(tokens));

/** Keeps a fresh token set for the next start. */
export async function setLocalStorageTokens(tokens: StateAuthTokens): Promise<void> {
  writeStoredTokens(tokens);
}

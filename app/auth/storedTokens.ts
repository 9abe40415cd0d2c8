import { mmkvAuthStorage } from '@/store/client/storage';

import { AUTH_TOKENS } from './constants';
import type { StateAuthTokens } from './tokens';

/** A damaged text counts as none, so that its user can sign in again. */
export function readStoredTokens(): StateAuthTokens {
  try {
    return JSON.parse(mmkvAuthStorage.getText(AUTH_TOKENS) || '{}') ?? {};
  } catch {
    return {};
  }
}

export const restoreTokensInStateMMKV = async () => readStoredTokens();

export const writeStoredTokens = (tokens: StateAuthTokens) =>
  mmkvAuthStorage.set(AUTH_TOKENS, JSON.stringify(tokens));

/** Keeps a fresh token set for the next start. */
export async function setLocalStorageTokens(tokens: StateAuthTokens): Promise<void> {
  writeStoredTokens(tokens);
}

import { atom, getDefaultStore } from 'jotai';

/** True from the server's first refusal until new tokens are there or the user is logged out. */
const accessTokenExpiredAtom = atom(false);

export function getIsAccessTokenExpired(): boolean {
  return getDefaultStore().get(accessTokenExpiredAtom);
}

export function setIsAccessTokenExpired(isExpired: unknown): void {
  getDefaultStore().set(accessTokenExpiredAtom, Boolean(isExpired));
}

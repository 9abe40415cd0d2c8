import { atom, getDefaultStore } from 'jotai';

import { TOKEN_TYPE } from './constants';

export interface StateAuthTokens {
  accessToken?: string;
  tokenType?: string;
  refreshToken?: string;
}

const tokensAtom = atom<StateAuthTokens>({
  accessToken: '',
  tokenType: TOKEN_TYPE,
  refreshToken: '',
});

export const getStateAuthTokens = () => getDefaultStore().get(tokensAtom);

export const setStateAuthTokens = ({ accessToken, tokenType, refreshToken }: StateAuthTokens) =>
  getDefaultStore().set(tokensAtom, { accessToken, tokenType, refreshToken });

/** The header by which the server knows the user. */
export function getAuthorization() {
  const { tokenType, accessToken } = getStateAuthTokens();
  return `${tokenType} ${accessToken}`;
}

/** Either token is enough: an access token to ask with, or a refresh token to get one. */
export const isLoggedInWith = ({ accessToken, refreshToken }: StateAuthTokens) =>
  Boolean(refreshToken || accessToken);

export const getUserIsLoggedIn = () => isLoggedInWith(getStateAuthTokens());

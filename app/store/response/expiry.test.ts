/*
 * Checks that a refusal marks the access token as expired only if it was the token in use that was
 * refused.
 */
import { getIsAccessTokenExpired, setIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { setStateAuthTokens } from '@/core/session/tokens';

import { handleAccessTokenExpiration } from './expiry';

test.each([
  ['the token in use', 'Bearer new', true],
  ['a token that was renewed meanwhile', 'Bearer old', false],
])('a refusal of %s', (_, refused, isExpired) => {
  // The flag outlives a row: the first leaves it true, which the second would then read.
  setIsAccessTokenExpired(false);
  setStateAuthTokens({ accessToken: 'new', tokenType: 'Bearer', refreshToken: 'refresh' });
  handleAccessTokenExpiration(refused);
  expect(getIsAccessTokenExpired()).toBe(isExpired);
});

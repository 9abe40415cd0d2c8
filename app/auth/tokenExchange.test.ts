/*
 * Checks the token exchange against a mocked HTTP layer, with the real session state and storage
 * behind it. Each test starts from an old token set marked as expired, so both a replaced set and
 * an untouched one can be told apart.
 */
import { setupLocale } from '@/core/localisation';
import { getIsAccessTokenExpired, setIsAccessTokenExpired } from '@/core/session/expiredFlag';
import { readStoredTokens } from '@/core/session/storedTokens';
import { getStateAuthTokens, setStateAuthTokens } from '@/core/session/tokens';
import { onToast } from '@/core/toastChannel';
import { httpFetch } from '@/platform/http';

import { CODE_TYPE } from './codeTypes';
import { handleSSOToken } from './tokenExchange';

jest.mock('@/platform/http');

// The store client looks for a browser's developer tools.
Object.assign(window, { navigator: { userAgent: '' } });

/**
 * A Response has status 200 by default, so a body without a token still arrives as a successful
 * answer.
 */
const answer = (body: object) =>
  jest.mocked(httpFetch).mockResolvedValue(new Response(JSON.stringify(body)));

const old = { accessToken: 'old', refreshToken: 'old-refresh', tokenType: 'Bearer' };
beforeEach(() => {
  setStateAuthTokens(old);
  setIsAccessTokenExpired(true);
});

test.each([
  [CODE_TYPE.refreshToken, { refresh_token: 'next' }, 'next'],
  [CODE_TYPE.refreshToken, {}, 'old-refresh'],
  // Another user's login must not inherit the token of the one before.
  [CODE_TYPE.qrCode, {}, undefined],
])('a login by %s with %j keeps the refresh token %s', async (codeType, more, refreshToken) => {
  answer({ access_token: 'new', ...more });
  await handleSSOToken({ codeType, code: 'old-refresh' });
  // toEqual treats an undefined field like a missing one, so the third case passes in either form.
  expect(getStateAuthTokens()).toEqual({ accessToken: 'new', tokenType: 'Bearer', refreshToken });
  expect(readStoredTokens()).toEqual(getStateAuthTokens());
  expect(getIsAccessTokenExpired()).toBe(false);
});

test('an answer without an access token is told and changes nothing', async () => {
  // The toast is compared with its translated text, so the texts must be loaded first.
  await setupLocale();
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  const toasts: unknown[] = [];
  onToast(({ message }) => toasts.push(message));
  // Storage isn't reset before each test, so it is compared with its content at this point and not
  // with the old set.
  const stored = readStoredTokens();
  answer({ refresh_token: 'next' });
  const exchange = handleSSOToken({ codeType: CODE_TYPE.refreshToken, code: 'old-refresh' });
  await expect(exchange).rejects.toThrow('There was an error');
  expect(toasts).toEqual(['There was an error. Please try again']);
  expect([getStateAuthTokens(), readStoredTokens()]).toEqual([old, stored]);
  expect(getIsAccessTokenExpired()).toBe(true);
});

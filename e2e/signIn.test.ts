/*
 * Signs in by password and by QR code, and checks what happens when that fails or a session runs
 * out. The password page is a popup, filled in by fillSignInPage, and the app then asks for a
 * token at TOKEN. Most checks read the requests that the backend received there: how many came,
 * for which market and with what result.
 */
import type { Page } from 'playwright-core';

import { fillSignInPage, openApp } from './support/app';
import { backend } from './support/backend';

const TOKEN = '/oauth/v2/token';

async function chooseMarket(page: Page, market: string) {
  await page.getByTestId('change-market').click();
  await page.getByTestId(market).click();
}

test('a mistyped password, a closed window and another market', async () => {
  const page = await openApp();
  await chooseMarket(page, 'pl');

  const closed = await fillSignInPage(page, 'doctor@example.com', 'wrong');
  await closed.getByText('Wrong email or password').waitFor();
  await closed.close();

  await fillSignInPage(page);
  await page.getByTestId('calendar-screen').waitFor();
  // A single request in the list means that the window with the wrong password, closed by hand,
  // never led to one.
  expect(await backend.sentTo(TOKEN)).toMatchObject([{ market: 'pl', status: 200 }]);
});

const unpaid = () => backend.answer({ service: 'sso', path: TOKEN, status: 402, body: {} });
/**
 * Fails one request only, so that the second try in the test below can succeed.
 */
const unreachable = (page: Page) =>
  page.route(`**${TOKEN}`, (route) => route.abort(), { times: 1 });

test.each([
  ['nobody has paid', unpaid, 'There is no doctor with an active Premium'],
  ['the server is gone', unreachable, 'Connection error occurred'],
])('says so when %s, and lets the user try again', async (_, fail, message) => {
  const page = await openApp();
  // Comes after the app has opened, as the route needs its page, and before the sign-in that is to
  // fail.
  await fail(page);
  await fillSignInPage(page);
  await page.getByText(message).waitFor();
  await fillSignInPage(page);
  await page.getByTestId('calendar-screen').waitFor();
});

test('a redirect that belongs to another login is refused', async () => {
  const page = await openApp();
  // The wait starts together with the click; begun after it, it could miss the popup.
  const [login] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByTestId('login-button').click(),
  ]);
  await login.getByText('Sign in to your practice').waitFor();
  await login.evaluate(() => {
    const url = 'kelvora://callback?code=stolen&state=foreign';
    window.opener.postMessage({ type: 'sso-redirect', url }, '*');
  });
  await page.getByText('There was an error').waitFor();
  // The `state` isn't that of this login, so its code must not be exchanged: no token request at
  // all.
  expect(await backend.sentTo(TOKEN)).toEqual([]);
});

test('a QR code decides the market, and a refused one leaves it as it was', async () => {
  const page = await openApp();
  await chooseMarket(page, 'pl');
  await backend.answer({ service: 'sso', path: TOKEN, status: 400, body: { message: 'Used' } });
  await page.getByTestId('qr-login-button').click();
  await page.getByText('Used').waitFor();
  // The code asks the Spanish market, but after the refusal the choice made by hand, Poland, still
  // stands.
  await page.getByText('Poland', { exact: true }).first().waitFor();

  await page.getByTestId('qr-login-button').click();
  await page.getByTestId('calendar-screen').waitFor();
  expect(await backend.sentTo(TOKEN)).toMatchObject([
    { market: 'es' },
    { market: 'es', status: 200 },
  ]);
});

test('an expired session is renewed once, however many requests it refuses', async () => {
  const page = await openApp();
  await fillSignInPage(page);
  await page.getByTestId('agenda-appointment').first().waitFor();
  // Makes the tokens handed out so far invalid. The double click then sends requests for two weeks
  // that are both refused.
  await backend.change({ sso: { accessTokens: null } });
  await Promise.all([
    page.waitForResponse((response) => response.url().includes(TOKEN)),
    page.getByTestId('next-week').dblclick(),
  ]);
  await page.getByTestId('agenda-appointment').first().waitFor();
  // Lists must match in length, so a second renewal would fail here.
  expect(await backend.sentTo(TOKEN)).toMatchObject([
    { body: { grant_type: 'authorization_code' } },
    { body: { grant_type: 'refresh_token' }, status: 200 },
  ]);
});

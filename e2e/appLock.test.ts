import type { Page } from 'playwright-core';

import { chooseDoctor, goTo, openApp, returnToApp, signIn } from './support/app';
import { backend } from './support/backend';

const PIN = '0042';
/** Where the pad fills the screen. */
const SMALL_PHONE = { width: 360, height: 640 };

async function enterPin(page: Page, screen: string, pin: string) {
  for (const digit of pin) {
    await page.getByTestId(screen).getByTestId(`pin-digit-${digit}`).click();
  }
}

const seeCalendar = (page: Page) => page.getByTestId('agenda-appointment').first().waitFor();

async function openLockedApp(email?: string) {
  const page = await openApp({ withLockOffer: true, viewport: SMALL_PHONE });
  await signIn(page, email);
  await page.getByTestId('create-pin').click();
  await enterPin(page, 'set-pin', PIN);
  await enterPin(page, 'confirm-pin', PIN);
  await page.getByText('Your PIN has been set').waitFor();
  await page.getByTestId('calendar-screen').waitFor();
  await goTo(page, '/');
  await page.getByTestId('unlock-screen').waitFor();
  return page;
}

test('a locked app opens with its PIN only, and keeps its tokens behind it', async () => {
  const page = await openLockedApp();
  const stored: Record<string, string> = JSON.parse(
    await page.evaluate(() => JSON.stringify(localStorage)),
  );
  const { accessToken, refreshToken } = JSON.parse(stored['secure/AUTH_WITH_PINCODE'] ?? '{}');
  for (const [key, text] of Object.entries(stored)) {
    if (key === 'secure/AUTH_WITH_PINCODE') continue;
    expect(text).not.toContain(accessToken);
    expect(text).not.toContain(refreshToken);
  }

  await enterPin(page, 'unlock-screen', '4200');
  await page.getByText('Wrong password. Try again.').waitFor();
  await page.getByTestId('pin-digit-0').click({ trial: true });
  const link = new URL('/go-to-path?route=calendarScreen', page.url()).href;
  await page.goBack();
  await goTo(page, link);
  await page.getByTestId('unlock-screen').waitFor();
  expect(await page.getByTestId('agenda-appointment').count()).toBe(0);

  await enterPin(page, 'unlock-screen', PIN);
  await seeCalendar(page);
  const requests = JSON.stringify([await backend.requests(), await backend.events()]);
  expect(requests).not.toContain(PIN);
});

test('a forgotten PIN costs a new login, after which the lock is off and offered again', async () => {
  const page = await openLockedApp();
  await page.getByTestId('forgot-pin').click();
  await page.getByTestId('login-screen').waitFor();
  await goTo(page, '/');
  await signIn(page);
  await page.getByTestId('lock-offer').waitFor();
  expect(await page.evaluate(() => localStorage.getItem('secure/AUTH_WITH_PINCODE'))).toBeNull();
});

test('a logout in one window reaches the others, though their tokens are locked away', async () => {
  const page = await openLockedApp();
  await enterPin(page, 'unlock-screen', PIN);
  await seeCalendar(page);

  const other = await page.context().newPage();
  await other.goto(page.url());
  await other.getByTestId('forgot-pin').click();
  await page.getByTestId('login-screen').waitFor();
});

test('a doctor picked with an expired token shows only after the PIN', async () => {
  const page = await openLockedApp('secretary@example.com');
  // As after a launch that doesn't know for whom the app acts.
  await page.addInitScript(() => {
    const key = 'store-mmkv-apollo-storage/apollo-cache-persist';
    const text = localStorage.getItem(key) ?? '';
    localStorage.setItem(key, text.replace(/"kelvoraDoctorId":"90101"/, '"kelvoraDoctorId":""'));
  });
  await page.reload();
  await enterPin(page, 'unlock-screen', PIN);
  await page.getByTestId('choose-doctor').waitFor();

  await backend.change({ sso: { accessTokens: null } });
  await chooseDoctor(page, 'Dr. Elena');
  await page.getByTestId('unlock-screen').waitFor();
  await page.waitForTimeout(500);
  expect(await page.getByTestId('calendar-screen').count()).toBe(0);
  await enterPin(page, 'unlock-screen', PIN);
  await seeCalendar(page);
});

test('what was typed comes back after the PIN when the session has expired at its save', async () => {
  const page = await openLockedApp();
  await enterPin(page, 'unlock-screen', PIN);
  await seeCalendar(page);
  await page.getByTestId('add-button').click();
  await page.getByTestId('add-block').click();
  await page.getByTestId('block-comments').fill('Typed with care');

  await backend.change({ sso: { accessTokens: null } });
  await page.getByTestId('event-save').click();
  await page.getByTestId('unlock-screen').waitFor();
  await page.waitForTimeout(500);
  expect(await page.getByTestId('block-form').count()).toBe(0);
  await enterPin(page, 'unlock-screen', PIN);
  await page.getByTestId('block-form').waitFor();
  expect(await page.getByTestId('block-comments').inputValue()).toBe('Typed with care');
  await page.getByTestId('event-save').click();
  await page.getByTestId('event-details').getByText('Typed with care').first().waitFor();
});

test('a visit is recorded to its end although the session has expired; then the PIN is asked for', async () => {
  await backend.reset('2026-03-11T11:00:00');
  const page = await openLockedApp();
  await enterPin(page, 'unlock-screen', PIN);
  await page.getByTestId('agenda-appointment').filter({ hasText: 'Carmen Gómez' }).first().click();
  await page.getByTestId('start-ai-assistant').click();
  const recorder = page.frameLocator('[data-testid=ai-recorder-page]');
  await recorder.getByText('Finish the recording').waitFor();

  await backend.change({ sso: { accessTokens: null } });
  const refused = page.waitForResponse((answer) => answer.status() === 401);
  await returnToApp(page);
  await refused;
  await page.waitForTimeout(500);
  expect(await page.getByTestId('unlock-screen').count()).toBe(0);
  await recorder.getByText('Finish the recording').click();
  await page.getByTestId('unlock-screen').waitFor();
  await enterPin(page, 'unlock-screen', PIN);
  await seeCalendar(page);
});

import { type Browser, chromium, type Page } from 'playwright-core';

export const PHONE = { width: 390, height: 844 };
export const TABLET = { width: 1024, height: 768 };

const appUrl = process.env.APP_URL ?? 'http://127.0.0.1:8081';
let browser: Browser | undefined;

/** Opens the app in a browser profile of its own, as on a new device. */
export async function openApp({ path = '/', viewport = PHONE, locale = 'en-GB' } = {}) {
  browser ??= await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: ['--disable-quic', '--disable-background-networking', '--disable-component-update'],
  });
  const context = await browser.newContext({ viewport, locale, timezoneId: 'Europe/Madrid' });
  const page = await context.newPage();
  page.setDefaultTimeout(10_000);
  await page.goto(appUrl + path);
  return page;
}

export async function closeBrowser() {
  await browser?.close();
  browser = undefined;
}

/** Signs in through the market's page, as a user would. */
export async function signIn(page: Page, email = 'doctor@example.com', password = 'demo') {
  const [login] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByText('Continue to login').click(),
  ]);
  await login.fill('#email', email);
  await login.fill('#password', password);
  await login.click('button[type=submit]');
}

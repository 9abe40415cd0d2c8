import { type Browser, chromium, type Page, type Route } from 'playwright-core';

import { backend, getBackendUrl, getMoment } from './backend';
import { momentIn, shiftDates } from './clock';
import { writeQrVideo } from './qrCode';

export const PHONE = { width: 390, height: 844 };

/** The first two draw the suggestions of an address bar, for each window; the rest is Playwright's own choice. */
const UNUSED_FEATURES = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'GlobalMediaControls',
  'HttpsUpgrades',
  'MediaRouter',
  'OptimizationHints',
  'PaintHolding',
  'Translate',
];

const appUrl = process.env.APP_URL ?? '';
let browser: Browser | undefined;

/** As if the user had been offered the app lock before: else the offer covers the first screen. */
const declineLockOffer = () => {
  if (!localStorage.getItem('modalActivation')) localStorage.setItem('modalActivation', 'false');
};

/** The same for the AI notes, which are introduced to whoever has been offered the lock. */
const skipIntroduction = () => localStorage.setItem('isAIAssistantModalShown', 'true');

/** A new device, whose camera is held before a login QR code. */
export async function openDevice({
  viewport = PHONE,
  locale = 'en-GB',
  timezoneId = 'Europe/Madrid',
  withLockOffer = false,
  withIntroduction = false,
} = {}) {
  browser ??= await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: [
      `--disable-features=${UNUSED_FEATURES}`,
      '--disable-quic',
      '--disable-background-networking',
      '--disable-component-update',
      '--use-fake-ui-for-media-stream',
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${writeQrVideo()}`,
    ],
  });
  const context = await browser.newContext({ viewport, locale, timezoneId });
  await context.addInitScript((url) => {
    globalThis.localBackendUrl = url;
  }, getBackendUrl());
  const moment = getMoment();
  if (moment) await context.addInitScript(shiftDates, momentIn(timezoneId, moment) - Date.now());
  if (!withLockOffer) await context.addInitScript(declineLockOffer);
  if (!withIntroduction) await context.addInitScript(skipIntroduction);
  return context;
}

/** Opens the app as on a new device. */
export async function openApp({
  path = '/',
  ...device
}: { path?: string } & Parameters<typeof openDevice>[0] = {}) {
  const page = await (await openDevice(device)).newPage();
  page.setDefaultTimeout(40_000);
  await page.goto(appUrl + path);
  return page;
}

/** What a failed test leaves behind: pictures of its pages in dist/failures, their texts and last requests in the output. */
export async function reportPages(test = '') {
  const pages = (browser?.contexts() ?? []).flatMap((context) => context.pages());
  for (const [index, page] of pages.entries()) {
    const path = `dist/failures/${test.replace(/\W+/g, '-').slice(0, 80)}-${index}.png`;
    const text = await page.innerText('body', { timeout: 5000 }).catch(String);
    await page.screenshot({ path, timeout: 5000 }).catch(() => undefined);
    console.error(`${page.url()}\n${path}\n${text}`);
  }
  const requests = (await backend.requests()).slice(-12);
  console.error(
    requests.map(({ status, method, path }) => `${status} ${method} ${path}`).join('\n'),
  );
}

export const closePages = () =>
  Promise.all((browser?.contexts() ?? []).map((context) => context.close()));

export async function closeBrowser() {
  await browser?.close();
  browser = undefined;
}

const DOCTOR = 'doctor@example.com';

/** Opens the market's sign-in page and fills it in, as a user would. */
export async function fillSignInPage(page: Page, email = DOCTOR, password = 'demo') {
  const [login] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByTestId('login-button').click(),
  ]);
  await login.fill('#email', email);
  await login.fill('#password', password);
  await login.click('button[type=submit]');
  return login;
}

/** Signs in; who works for several doctors also picks one of them, by the name's beginning. */
export async function signIn(page: Page, email = DOCTOR, doctor = 'Dr. Elena') {
  await fillSignInPage(page, email);
  if (email !== DOCTOR) await chooseDoctor(page, doctor);
}

/** Follows a link, once more if the app's own step back in the browser's history has led away from it. */
export async function goTo(page: Page, path: string) {
  const url = new URL(path, page.url()).href;
  await page.goto(url).catch(() => page.goto(url));
}

/** As the doctor, up to today's first visits. */
export async function openAgenda(device: Parameters<typeof openApp>[0] = {}) {
  const page = await openApp(device);
  await signIn(page);
  await page.getByTestId('agenda-appointment').first().waitFor();
  return page;
}

export const chooseDoctor = (page: Page, name: string) =>
  page.getByTestId('choose-doctor').getByText(name).click();

/** The form of a new visit, in a week that is shown from its top: the list of this one may still be finding today. */
export async function openFreeSlot(page: Page) {
  await page.getByTestId('next-week').click();
  await page.getByText('Monday').first().waitFor();
  await page.getByTestId('agenda-free-slot').first().click();
}

/** As from another app: the server is asked whether the session still holds. */
export const returnToApp = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

/** For `page.route`: what is sent arrives, but the app gets no answer. */
export async function loseAnswer(route: Route) {
  await route.fetch();
  await route.abort();
}

/** Of the changes that are sent there, the first gets no answer. Tells whether it has come to that. */
export async function loseFirstAnswer(page: Page, path: string) {
  let isLost = false;
  await page.route(path, (route) => {
    if (isLost || route.request().method() === 'GET') return route.fallback();
    isLost = true;
    return loseAnswer(route);
  });
  return () => isLost;
}

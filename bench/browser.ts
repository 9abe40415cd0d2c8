import { type Browser, type BrowserContext, chromium } from 'playwright-core';

import { PHONE } from '../e2e/support/app';

let browser: Browser;

export async function newDevice(): Promise<BrowserContext> {
  browser ??= await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const context = await browser.newContext({ viewport: PHONE, locale: 'en-GB' });
  await context.addInitScript(watchForPicture);
  return context;
}

export const closeBrowser = () => browser?.close();

/** Notes in the page when a wanted element has been painted. */
function watchForPicture() {
  const wanted = window.localStorage.getItem('bench-wanted');
  const observer = new MutationObserver(() => {
    if (!document.querySelector(`[data-testid="${wanted}"]`)) return;
    observer.disconnect();
    requestAnimationFrame(() =>
      setTimeout(() => {
        Object.assign(window, { paintedAt: performance.now() });
      }),
    );
  });
  if (wanted) observer.observe(document, { childList: true, subtree: true });
}

/** Milliseconds from the address to the painted element, with nothing in the browser's cache. */
export async function timeToPicture(context: BrowserContext, address: string, testId: string) {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Network.setCacheDisabled', { cacheDisabled: true });
  await page.route(`${address}/bench-settings`, (route) =>
    route.fulfill({ contentType: 'text/html', body: '' }),
  );
  await page.goto(`${address}/bench-settings`);
  await page.evaluate((id) => localStorage.setItem('bench-wanted', id), testId);
  await page.goto(address);
  const painted = await page.waitForFunction(() => (window as { paintedAt?: number }).paintedAt);
  const milliseconds = Number(await painted.jsonValue());
  const bytes = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, entry) => sum + (entry as PerformanceResourceTiming).decodedBodySize, 0),
  );
  await page.close();
  return { milliseconds, kilobytes: Math.round(bytes / 1024) };
}

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';

import { PHONE, signIn } from '../e2e/support/app';

const appUrl = process.env.APP_URL ?? '';

let browser: Browser;

/** A phone's browser whose user has answered the questions of the first days. */
export async function newDevice(storage: Record<string, string> = {}): Promise<BrowserContext> {
  browser ??= await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const context = await browser.newContext({ viewport: PHONE, locale: 'en-GB', hasTouch: true });
  await context.addInitScript(
    (values) => {
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
    },
    { modalActivation: 'false', isAIAssistantModalShown: 'true', ...storage },
  );
  return context;
}

/** The same, with the session and the data of a user who was there before. */
export async function newSignedInDevice(storage?: Record<string, string>) {
  const device = await newDevice(storage);
  const page = await device.newPage();
  await page.goto(appUrl);
  await signIn(page);
  await page.getByTestId('calendar-screen').waitFor();
  // The data is stored once the app has come to rest.
  await page.waitForTimeout(3000);
  await page.close();
  return device;
}

/** The calendar at rest, once an event of this test id is there. */
export async function openCalendar(event: string, storage?: Record<string, string>) {
  const device = await newSignedInDevice(storage);
  const page = await device.newPage();
  await page.goto(appUrl);
  await page.getByTestId(event).first().waitFor();
  await page.waitForTimeout(1500);
  return { device, page };
}

export const closeBrowser = () => browser?.close();

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  args: { name?: string; data?: { frames?: { processId: number }[] } };
  /** What the task kept the processor busy for, in microseconds. */
  tdur?: number;
}

/**
 * The longest time in ms for which the page could not answer while `action` ran. Only the page's
 * own work counts, not the time that the machine gave to other programs.
 */
export async function findLongestTask(page: Page, action: () => Promise<void>): Promise<number> {
  // "-*" leaves out all else that a browser tells: thousands of entries in a task that reads the layout
  // would slow it down, and each rounds its processor time off, which another task then has on top.
  await browser.startTracing(page, { categories: ['-*', 'disabled-by-default-devtools.timeline'] });
  await action();
  const trace = (await browser.stopTracing()).toString();
  const events: TraceEvent[] = JSON.parse(trace).traceEvents;
  // The browser also keeps processes ready for pages to come.
  const frame = events.find(({ name }) => name === 'TracingStartedInBrowser')?.args.data
    ?.frames?.[0];
  const main = events.find(
    ({ name, args, pid }) =>
      name === 'thread_name' && args.name === 'CrRendererMain' && pid === frame?.processId,
  );
  const tasks = events.filter(
    ({ name, pid, tid }) => name === 'RunTask' && pid === main?.pid && tid === main.tid,
  );
  if (tasks.length === 0) throw new Error('The browser has not measured its tasks');
  return tasks.reduce((longest, { tdur = 0 }) => Math.max(longest, tdur), 0) / 1000;
}

/** What the page holds on to, in MB. */
export async function measureMemory(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize / 1024 / 1024;
}

import type { BrowserContext } from 'playwright-core';

import { newDevice, newSignedInDevice } from './browser';
import { waitForMoment, watchForPicture } from './pictures';
import type { Result } from './results';

const ROUNDS = 11;
const appUrl = process.env.APP_URL ?? '';
const emptyUrl = process.env.EMPTY_APP_URL ?? '';

/** From the address to the painted element, with nothing in the browser's cache. */
async function start(device: BrowserContext, address: string, testId: string) {
  const page = await device.newPage();
  const session = await device.newCDPSession(page);
  await session.send('Network.setCacheDisabled', { cacheDisabled: true });
  await page.addInitScript(watchForPicture, testId);
  const painted = waitForMoment(page, 'painted');
  // Asking the page itself would take time from its start.
  await page.goto(address, { waitUntil: 'commit' });
  const milliseconds = await painted;
  await page.close();
  return milliseconds;
}

/** Gives the device's stored data 2,000 records more, as after months of use. */
async function fillCache(device: BrowserContext) {
  const page = await device.newPage();
  await page.goto(`${appUrl}/favicon.ico`);
  const size = await page.evaluate(() => {
    const key = Object.keys(localStorage).find((name) => name.endsWith('/apollo-cache-persist'));
    if (!key) return 0;
    const records = JSON.parse(localStorage.getItem(key) ?? '{}');
    for (let id = 1; id <= 2000; id++) {
      records[`Patient:${500_000 + id}`] = {
        __typename: 'Patient',
        id: 500_000 + id,
        firstName: 'Patient',
        lastName: `Number ${id}`,
        email: `patient${id}@example.com`,
        phone: '+34600000000',
        dateOfBirth: '1980-01-01T00:00:00',
        insurance: { __typename: 'Insurance', id: 1, name: 'Private' },
      };
    }
    localStorage.setItem(key, JSON.stringify(records));
    return Object.keys(records).length;
  });
  if (size < 2000) throw new Error('The app keeps its data in another place now');
  await page.close();
}

/** The rounds alternate, and the fastest counts: the one that other programs disturbed least. */
export async function measureStarts(): Promise<Result[]> {
  const [usual, full] = [await newSignedInDevice(), await newSignedInDevice()];
  await fillCache(full);
  const starts = {
    empty: async () => start(await newDevice(), emptyUrl, 'first-picture'),
    signIn: async () => start(await newDevice(), appUrl, 'login-button'),
    calendar: () => start(usual, appUrl, 'agenda-appointment'),
    fullCache: () => start(full, appUrl, 'agenda-appointment'),
  };
  const names = Object.keys(starts) as (keyof typeof starts)[];
  const never = Number.POSITIVE_INFINITY;
  const fastest = { empty: never, signIn: never, calendar: never, fullCache: never };
  for (let round = 0; round < ROUNDS; round++) {
    for (const name of names) {
      fastest[name] = Math.min(fastest[name], await starts[name]());
    }
  }
  const { empty, signIn, calendar, fullCache } = fastest;
  console.log(`An empty app: ${empty.toFixed()} ms\n`);
  // The same code differs by a tenth from run to run: the goals stand just above that.
  return [
    { name: 'cold start to the sign-in screen', value: signIn / empty, goal: 2.5 },
    { name: "stored session to the calendar's first rows", value: calendar / empty, goal: 6 },
    {
      name: 'share of the start that restores 2,000 records',
      value: Math.max(0, fullCache - calendar) / fullCache,
      goal: 0.1,
    },
  ];
}

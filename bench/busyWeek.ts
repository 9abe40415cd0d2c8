/*
 * Measures how long the page is blocked while a crowded agenda is scrolled. A made-up week is
 * prepared as the back end's answer before the user signs in, and an observer inside the page
 * collects long tasks on its window. Once the agenda has settled, the list is emptied, the page is
 * scrolled down and up, and the list is read back.
 */
import type { Page } from 'playwright-core';

import { signIn } from '../e2e/support/app';
import { backend } from '../e2e/support/backend';
import { newDevice } from './browser';

const EVENTS_A_DAY = 72;
const KINDS = ['appointment', 'appointment', 'appointment', 'block', 'reminder'] as const;

const pad = (value: number) => String(value).padStart(2, '0');

/** A visit, a block or a reminder every ten minutes from eight to eight, seven days long. */
function busyWeek() {
  const items: object[] = [];
  const dayIndexes: number[] = [];
  for (let day = 1; day <= 7; day++) {
    const date = `2024-01-0${day}`;
    // Noted before the day's heading is added, so it points at that heading: 0, 73, 146 and so on,
    // as each day takes 73 items.
    dayIndexes.push(items.length);
    items.push({ type: 'day', date: `${date}T00:00:00` });
    for (let slot = 0; slot < EVENTS_A_DAY; slot++) {
      // Ends in the tens digit of the minutes: slot 71 gives 19:5, and so runs from 19:50:00 to
      // 19:59:00.
      const time = `${date}T${pad(8 + Math.floor(slot / 6))}:${slot % 6}`;
      items.push({
        type: KINDS[slot % KINDS.length],
        id: day * 100 + slot,
        start: `${time}0:00`,
        end: `${time}9:00`,
        colorSchemaId: 1 + (slot % 4),
        patient: { firstName: 'Patient', lastName: `Number ${slot}` },
        service: { name: 'First visit' },
        title: 'Call the laboratory',
        comments: slot % 2 ? 'Fasting' : '',
        status: slot % 7,
      });
    }
  }
  return { items, dayIndexes, todayIndex: -1 };
}

/** Notes every task that keeps the page from answering for more than 50 ms. */
function watchForLongTasks() {
  const tasks: number[] = [];
  Object.assign(window, { longTasks: tasks });
  new PerformanceObserver((list) => {
    tasks.push(...list.getEntries().map(({ duration }) => duration));
  }).observe({ entryTypes: ['longtask'] });
}

async function scroll(page: Page, step: number, count: number) {
  for (let turn = 0; turn < count; turn++) {
    await page.mouse.wheel(0, step);
    await page.waitForTimeout(16);
  }
}

/** The tasks over 50 ms while the week is scrolled to its end and back, in ms. */
export async function scrollBusyWeek(appUrl: string): Promise<number[]> {
  const device = await newDevice();
  await device.addInitScript(() => localStorage.setItem('modalActivation', 'false'));
  await device.addInitScript(watchForLongTasks);
  const page = await device.newPage();
  await page.goto(appUrl);
  // Must be in place before the sign-in, after which the app loads its agenda.
  await backend.answer({ path: '/api/slots-agenda/mobile', times: 5, body: busyWeek() });
  await signIn(page);
  await page.getByTestId('agenda-appointment').first().waitFor();
  await page.waitForTimeout(1000);

  await page.evaluate(() => {
    // Emptied in place, because the observer goes on pushing to this very array; a new one would
    // stay empty.
    (window as unknown as { longTasks: number[] }).longTasks.length = 0;
  });
  await page.mouse.move(200, 500);
  await scroll(page, 200, 150);
  await scroll(page, -200, 150);
  const tasks = await page.evaluate(() => (window as unknown as { longTasks: number[] }).longTasks);
  await backend.reset();
  await device.close();
  return tasks;
}

/*
 * Measures the calendar's two views under load: one crowded week scrolled to its end and back, and
 * a year turned week by week. Both runs first fill the back end with copied visits, open each view
 * on a device of its own, and reset the back end at the end. They report the longest task, and the
 * year also reports how much the memory grew between its halves.
 */
import type { Page } from 'playwright-core';

import { backend } from '../e2e/support/backend';
import { findLongestTask, measureMemory, openCalendar } from './browser';
import { longestTask, memoryGrowth, type Result } from './results';
import { scroll, turnWheel } from './scrolling';

const DAY = 24 * 60 * 60 * 1000;

const views = [
  {
    name: 'agenda',
    selectedCalendar: 'agenda',
    event: 'agenda-appointment',
    turnWeek: (page: Page) => page.getByTestId('next-week').click(),
  },
  {
    name: 'grid of hours',
    selectedCalendar: 'week',
    event: 'timeline-appointment',
    // Eleven sideways steps of 30 take the grid one week on; the agenda has a button for it.
    turnWeek: (page: Page) => scroll(page, 30, 0, 11),
  },
];

/** Fills the calendar with copies of a sample visit, from the current week's Monday on. */
async function addVisits({ days, perDay }: { days: number; perDay: number }) {
  const { appointments } = await backend.state();
  const [sample] = Object.values(appointments) as Record<string, unknown>[];
  const now = new Date();
  // getDay counts from Sunday as 0, so the shift makes Monday 0 and Sunday 6: on a Wednesday, (3 +
  // 6) % 7 goes back two days.
  const monday = now.getTime() - ((now.getDay() + 6) % 7) * DAY;
  const visits: Record<number, object> = {};
  for (let day = 0; day < days; day++) {
    const date = new Date(monday + day * DAY).toISOString().slice(0, 10);
    for (let slot = 0; slot < perDay; slot++) {
      // Unique across days, since slot stays below perDay: with 72 a day, the second day starts at
      // 1,000,072.
      const id = 1_000_000 + day * perDay + slot;
      const minutes = 7 * 60 + slot * 10;
      // Minutes since midnight as a local time: slot 71 starts at 420 + 710 = 1130, which is
      // 18:50.
      const at = (minute: number) =>
        `${date}T${String(Math.floor(minute / 60)).padStart(2, '0')}:${String(minute % 60).padStart(2, '0')}:00`;
      // The sample comes first, so that the fields after it replace its own.
      visits[id] = { ...sample, id, start: at(minutes), end: at(minutes + 10), status: slot % 3 };
    }
  }
  await backend.change({ appointments: visits });
}

/**
 * The view is chosen through the stored settings, which are in place before the app's scripts run.
 */
const openView = ({ selectedCalendar, event }: (typeof views)[number]) =>
  openCalendar(event, {
    calendarSettings: JSON.stringify({ selectedCalendar, showWorkWeek: false }),
  });

/** A week of 500 events, scrolled to its end and back. */
export async function measureBusyWeek(): Promise<Result[]> {
  const results: Result[] = [];
  await addVisits({ days: 7, perDay: 72 });
  for (const view of views) {
    const { device, page } = await openView(view);
    // It opens at the present hour, which in the evening is its end.
    await turnWheel(page, 0, -200, 150);
    const value = await findLongestTask(page, async () => {
      await scroll(page, 0, 200, 150);
      await scroll(page, 0, -200, 150);
    });
    results.push(longestTask(`500 events in the ${view.name}`, value));
    await device.close();
  }
  await backend.reset();
  return results;
}

/** A year, week by week: the second half must not hold more than the first. */
export async function measureYear(): Promise<Result[]> {
  const results: Result[] = [];
  await addVisits({ days: 370, perDay: 12 });
  for (const view of views) {
    const { device, page } = await openView(view);
    // Goes on from where the page stands, so two calls cover 52 weeks, or 364 days; the 370 days
    // of visits still reach into the week after.
    const turn = async () => {
      for (let week = 0; week < 26; week++) {
        await view.turnWeek(page);
        await page.waitForTimeout(150);
      }
    };
    const first = await findLongestTask(page, turn);
    // Read between the two traces, so the forced garbage collection counts in neither.
    const half = await measureMemory(page);
    const value = Math.max(first, await findLongestTask(page, turn));
    // A ratio, not an amount: 60 MB at the half and 66 MB at the end give 1.1.
    const growth = (await measureMemory(page)) / half;
    results.push(
      longestTask(`a year of weeks in the ${view.name}`, value),
      memoryGrowth(`a year of weeks in the ${view.name}`, growth),
    );
    await device.close();
  }
  await backend.reset();
  return results;
}

/*
 * Checks how the cache keeps calendar answers: four ranges are written, the second one twice, and
 * a cache restored from the extract must still have the last three.
 */
import { GET_CALENDAR_EVENTS } from '@/features/calendar/requests/queries';

import { createCache } from './cache';

const askFor = (from: string) => ({
  query: GET_CALENDAR_EVENTS,
  variables: { input: { from, to: from, doctorId: 101, schedules: [] } },
});

test('each range of the calendar has its own events, and only the last ranges are kept', () => {
  const cache = createCache();
  const show = (from: string, id: string) =>
    cache.writeQuery({
      ...askFor(from),
      data: {
        calendarEvents: {
          events: [{ type: 'block', id, start: from, end: from }],
          unavailableHours: [],
          workPeriods: [],
        },
      },
    });
  for (const from of ['01', '02', '03', '04']) show(from, `event of ${from}`);
  // After the loop 02, 03 and 04 are left. Writing 02 again puts it last, so the order is 03, 04,
  // 02 and nothing else drops out.
  show('02', 'new event of 02');
  const restored = createCache().restore(cache.extract());
  const read = (from: string) =>
    restored.readQuery(askFor(from))?.calendarEvents?.events?.map(({ id }) => id);
  expect(['01', '02', '03', '04', '05'].map(read)).toEqual([
    undefined,
    ['new event of 02'],
    ['event of 03'],
    ['event of 04'],
    undefined,
  ]);
});

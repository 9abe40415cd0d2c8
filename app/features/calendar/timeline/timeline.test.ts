/*
 * Checks the timeline's calculations without drawing the grid: which dates are loaded, where a
 * press begins an appointment, how events are split by day and where they stand in a column. The
 * layout tests run the server's kind of records through toGridEvents first and pass its parts to
 * placeEvents, so a change in either can fail them.
 */
import { addYears, isSameDay } from '@/core/dates';

import type { TimelineEvent } from '../requests/types';
import { toLines } from './CardTitle';
import { coversDate, getDatesRange, toGridDate } from './datesRange';
import { placeEvents } from './eventPlaces';
import { toGridEvents, toUnavailableHours } from './gridData';
import { getNewEventStartEndDate } from './newAppointment';

/**
 * 5 June 2024 is a Wednesday. A week before it is 29 May, whose week begins on Monday the 27th; a
 * week after it is 12 June, whose week ends on Sunday the 16th.
 */
const range = getDatesRange('2024-06-05T10:00:00');

test('loads three whole weeks around a date', () => {
  expect(range).toEqual({ startDate: '2024-05-27T00:00:00', endDate: '2024-06-16T23:59:59' });
});

// For a week only the date itself is checked. Three days from the 14th end on the 16th, the last
// one loaded; from the 15th they would need the 17th.
test.each([
  ['week', '2024-06-16T10:00:00', true],
  ['week', '2024-06-17T00:00:00', false],
  // Three days are in view from the date on.
  ['threeDays', '2024-06-14T10:00:00', true],
  ['threeDays', '2024-06-15T10:00:00', false],
] as const)('the %s view from %s is loaded: %s', (view, date, isCovered) => {
  expect(coversDate(range, date, view)).toBe(isCovered);
});

test.each([
  [-3, -2],
  [-1, -1],
  [3, 2],
])('a date %i years away is shown as one %i years away', (chosen, shown) => {
  const today = new Date();
  expect(isSameDay(toGridDate(addYears(today, chosen)), addYears(today, shown))).toBe(true);
});

/**
 * Both periods contain 12:00, so the press at noon shows that their order decides.
 */
const workPeriods = [
  { start: '2024-06-05T09:00:00', end: '2024-06-05T12:00:00', scheduleId: 1 },
  { start: '2024-06-05T12:00:00', end: '2024-06-05T14:30:00', scheduleId: 2 },
];

test.each([
  ['10:07', '10:05', 1],
  ['12:00', '12:00', 1],
  ['14:30', '14:30', 2],
  ['15:00', '15:00', undefined],
])('a press at %s begins an appointment at %s in schedule %s', (pressed, start, scheduleId) => {
  const newDate = `2024-06-05T${pressed}:00`;
  expect(getNewEventStartEndDate({ newDate, workPeriods })).toEqual({
    start: `2024-06-05T${start}:00`,
    scheduleId,
  });
});

// The second span ends at the very moment 8 June begins, so that day gets no entry: splitting
// stops once the next day isn't before the end.
test('shades unavailable hours day by day, also over midnight', () => {
  const hours = toUnavailableHours([
    { start: '2024-06-05T20:00:00', end: '2024-06-07T08:30:00' },
    { start: '2024-06-07T14:00:00', end: '2024-06-08T00:00:00' },
  ]);
  const minutes = Object.entries(hours).map(([day, spans]) => [
    day,
    ...spans.map(({ start, end }) => [start, end]),
  ]);
  expect(minutes).toEqual([
    ['2024-06-05', [1200, 1440]],
    ['2024-06-06', [0, 1440]],
    ['2024-06-07', [0, 510], [840, 1440]],
  ]);
});

// A part is made for the first day even if the span is empty or runs backwards, and 15 minutes
// replace an end that isn't after the start. So 540 becomes 540 to 555, and 0 becomes 0 to 15.
test.each([
  ['without an end', '05T09:00:00', '', 540],
  ['that ends as the day begins', '05T00:00:00', '2024-06-05T00:00:00', 0],
  ['that ends before its start', '05T09:00:00', '2024-06-04T08:00:00', 540],
])('an event %s still has its place', (_, start, end, from) => {
  const events = toGridEvents([{ type: 'reminder', id: 1, start: `2024-06-${start}`, end }]);
  expect(Object.values(events)).toMatchObject([[{ from, to: from + 15 }]]);
});

/** Times in one column, with the date where it isn't 5 June. */
const event = (id: number, start: string, end: string, fields: object = {}) => {
  // "12:00" becomes "2024-06-05T12:00:00", and "06T06:00" becomes "2024-06-06T06:00:00".
  const toDate = (time: string) => `2024-06-${time.includes('T') ? time : `05T${time}`}:00`;
  return { type: 'block', id, start: toDate(start), end: toDate(end), ...fields } as TimelineEvent;
};
const visit = { type: 'appointment' };
/**
 * The row about cancelled visits holds only while handleStatus counts this status as cancelled.
 */
const canceled = { type: 'appointment', status: 2 };

// Places are listed from back to front, and right is the distance from the column's right edge. An
// event of 5 minutes counts as 10: the one at 09:00 meets that at 09:05, which is over by 09:15.
// In the column of 50 px, two lanes are 25 px each; the visit at 09:20 reaches over its neighbour
// but for 6 px, which is 12%. Those at 11:00 begin together and would hide each other's names, so
// they stay side by side.
test.each<[string, number, TimelineEvent[], [id: number, left: string, right: string][]]>([
  [
    'events at the same time stand side by side',
    300,
    [event(1, '12:00', '20:00'), event(2, '18:00', '21:00'), event(3, '21:00', '22:00')],
    [
      [1, '0%', '50%'],
      [2, '50%', '0%'],
      [3, '0%', '0%'],
    ],
  ],
  [
    'visits too short for a line of text do so too, as their cards would overlap',
    300,
    [event(1, '09:00', '09:05'), event(2, '09:05', '09:10'), event(3, '09:15', '09:25')],
    [
      [1, '0%', '50%'],
      [2, '50%', '0%'],
      [3, '0%', '0%'],
    ],
  ],
  [
    'what lasts all day fills the day behind the rest',
    300,
    [event(1, '09:00', '10:00', visit), event(2, '00:00', '23:59')],
    [
      [2, '0%', '0%'],
      [1, '0%', '0%'],
    ],
  ],
  [
    'a cancelled visit looks out from behind the one that got its time',
    300,
    [
      event(1, '09:00', '10:00', canceled),
      event(2, '09:00', '10:00', visit),
      event(3, '11:00', '12:00', canceled),
    ],
    [
      [1, '0%', '0%'],
      [3, '0%', '0%'],
      [2, '0%', '12%'],
    ],
  ],
  [
    'in a narrow column a visit lies on those that began earlier, below their names',
    50,
    [
      event(1, '09:00', '10:00', visit),
      event(2, '09:20', '09:40', visit),
      event(3, '11:00', '12:00', visit),
      event(4, '11:00', '12:00', visit),
    ],
    [
      [1, '0%', '12%'],
      [2, '12%', '0%'],
      [3, '0%', '50%'],
      [4, '50%', '0%'],
    ],
  ],
])('%s', (_, columnWidth, events, places) => {
  // Only the first day is laid out, so the events of a row must all lie on the same one.
  const [day = []] = Object.values(toGridEvents(events));
  expect(
    placeEvents(day, columnWidth).map(({ record, place }) => [record?.id, place.left, place.right]),
  ).toEqual(places);
});

test.each([
  ['Ana Torres Nieto', 3, 'Ana|Torres|Nieto'],
  ['Ana Torres Nieto', 2, 'Ana|Torres Nieto'],
  ['María de los Ángeles', 3, 'María de|los|Ángeles'],
  ['Oberstaufner-Hinterhuber', 3, 'Oberstaufner-Hinterhuber'],
])('a narrow card keeps the words of %s whole on %i lines', (name, lineCount, lines) => {
  expect(toLines(name, 8, lineCount).split('\n').join('|')).toBe(lines);
});

// 06:00 is a quarter of the second day, which leaves 75% below it; the first day's part runs to
// midnight.
test('an event over midnight has its part in each day that it touches', () => {
  const days = Object.values(toGridEvents([event(1, '12:00', '06T06:00')]));
  expect(days.map((day) => placeEvents(day, 300).map(({ place }) => place.bottom))).toEqual([
    ['0%'],
    ['75%'],
  ]);
});

import { coversDate, getDatesRange } from './datesRange';
import { placeEvents } from './eventPlaces';
import { toGridEvents, toUnavailableHours } from './gridData';
import { getNewEventStartEndDate } from './newAppointment';

const range = getDatesRange('2024-06-05T10:00:00');

test('loads three whole weeks around a date', () => {
  expect(range).toEqual({ startDate: '2024-05-27T00:00:00', endDate: '2024-06-16T23:59:59' });
});

test.each([
  ['week', '2024-06-16T10:00:00', true],
  ['week', '2024-06-17T00:00:00', false],
  // Three days are in view from the date on.
  ['threeDays', '2024-06-14T10:00:00', true],
  ['threeDays', '2024-06-15T10:00:00', false],
] as const)('the %s view from %s is loaded: %s', (view, date, isCovered) => {
  expect(coversDate(range, date, view)).toBe(isCovered);
});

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

test.each([
  ['without an end', '05T09:00:00', '', 540],
  ['that ends as the day begins', '05T00:00:00', '2024-06-05T00:00:00', 0],
  ['that ends before its start', '05T09:00:00', '2024-06-04T08:00:00', 540],
])('an event %s still has its place', (_, start, end, from) => {
  const events = toGridEvents([{ type: 'reminder', id: 1, start: `2024-06-${start}`, end }]);
  expect(Object.values(events)).toMatchObject([[{ from, to: from + 15 }]]);
});

test('events at the same time stand side by side, in each day that they touch', () => {
  const event = (id: number, start: string, end: string) =>
    ({ type: 'block', id, start: `2024-06-${start}:00`, end: `2024-06-${end}:00` }) as const;
  const days = toGridEvents([
    event(1, '05T12:00', '06T06:00'),
    event(2, '05T18:00', '05T21:00'),
    event(3, '06T06:00', '06T12:00'),
  ]);
  const places = Object.values(days).map((day) =>
    placeEvents(day).map(({ record, place }) => [
      record?.id,
      place.left,
      place.right,
      place.bottom,
    ]),
  );
  expect(places).toEqual([
    [
      [1, '0%', '50%', '0%'],
      [2, '50%', '0%', '12.5%'],
    ],
    [
      [1, '0%', '0%', '75%'],
      [3, '0%', '0%', '50%'],
    ],
  ]);
});

test('visits too short for a line of text stand side by side, as their cards would overlap', () => {
  const visit = (id: number, from: string, to: string) =>
    ({
      type: 'appointment',
      id,
      start: `2024-06-05T${from}:00`,
      end: `2024-06-05T${to}:00`,
    }) as const;
  const [day = []] = Object.values(
    toGridEvents([
      visit(1, '09:00', '09:05'),
      visit(2, '09:05', '09:10'),
      visit(3, '09:15', '09:25'),
    ]),
  );
  expect(placeEvents(day).map(({ place }) => place.left)).toEqual(['0%', '50%', '0%']);
});

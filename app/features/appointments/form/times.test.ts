/*
 * Checks the end of a visit and the day and hour to which the calendar moves.
 */
import { getCalendarDate, getTimes } from './times';

const services = [
  { id: 1, duration: 30 },
  { id: 2, duration: 45 },
];

// 30 and 45 minutes make 75, so 10:00 leads to 11:15.
test('a visit lasts as long as its services', () => {
  const start = '2026-12-23T10:00:00';
  expect(getTimes(start, services)).toEqual({ start: '2026-12-23T10:00', end: '2026-12-23T11:15' });
  expect(getTimes(start, []).end).toBeUndefined();
});

// An hour before 00:40 would be 23:40 on the 22nd.
test('the calendar goes to the hour before the visit, but not to the day before', () => {
  expect(getCalendarDate('2026-12-23T09:30:00')).toEqual(new Date('2026-12-23T08:30:00'));
  expect(getCalendarDate('2026-12-23T00:40:00')).toEqual(new Date('2026-12-23T00:40:00'));
});

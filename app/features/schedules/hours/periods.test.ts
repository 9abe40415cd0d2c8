/*
 * Checks the rules for adding and moving hours at their edges: an empty day, periods out of order,
 * midnight, and ends that meet their start. The periods are plain objects without ids, so only
 * their times and the nextDay flag decide the results.
 */
import { canAddPeriod, endsTooEarly, getNextHours, type Period, withStart } from './periods';

const hours = (start: string, end: string, more: Partial<Period> = {}) => ({ start, end, ...more });
const morning = hours('08:00', '12:00');

// In the last case the latest end counts, not the last in the list: 21:00 plus four hours would be
// 25:00 and is cut to 23:59.
test.each([
  [[], '08:00', '12:00'],
  [[morning, hours('14:00', '18:00')], '18:00', '22:00'],
  [[hours('14:00', '21:00'), morning], '21:00', '23:59'],
])('after %j come new hours from %s to %s', (periods, start, end) => {
  expect(getNextHours(periods)).toEqual({ start, end });
});

test('nothing is added to a day that is taken up to midnight', () => {
  expect(canAddPeriod([morning])).toBe(true);
  expect(canAddPeriod([hours('20:00', '23:59')])).toBe(false);
  expect(canAddPeriod([hours('22:00', '06:00', { nextDay: true })])).toBe(false);
});

// The end of 12:00 moves only when the start passes it: 12:00 leaves it, 13:00 takes it to 13:30,
// and 23:40 plus 30 minutes stops at 23:59.
test.each([
  ['11:00', '12:00'],
  ['12:00', '12:00'],
  ['13:00', '13:30'],
  ['23:40', '23:59'],
])('a start moved to %s leaves or takes the end to %s', (start, end) => {
  expect(withStart(morning, start)).toEqual(hours(start, end));
});

test.each<[string, Period, boolean]>([
  ['end as they begin', hours('12:00', '12:00'), true],
  ['last until the next day', hours('22:00', '06:00', { nextDay: true }), false],
])('hours that %s', (_, period, isWrong) => {
  expect(endsTooEarly(period, [morning])).toBe(isWrong);
  // What the server has accepted before keeps nobody from changing another day.
  expect(endsTooEarly(period, [period])).toBe(false);
});

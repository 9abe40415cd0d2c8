import { canAddPeriod, findFaults, getNextHours, type Period, withStart } from './periods';

const hours = (start: string, end: string, more: Partial<Period> = {}) => ({ start, end, ...more });
const morning = hours('08:00', '12:00');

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

test.each([
  ['11:00', '12:00'],
  ['12:00', '12:00'],
  ['13:00', '13:30'],
  ['23:40', '23:59'],
])('a start moved to %s leaves or takes the end to %s', (start, end) => {
  expect(withStart(morning, start)).toEqual(hours(start, end));
});

test.each<[string, Period, Period, string | undefined]>([
  ['end before their start', hours('12:00', '12:00'), hours('15:00', '16:00'), 'order'],
  ['overlap others', hours('11:59', '13:00'), morning, 'overlap'],
  ['follow others at once', hours('12:00', '13:00'), morning, undefined],
  ['take turns', hours('08:00', '12:00', { periodicity: 2 }), morning, undefined],
  ['last until the next day', hours('22:00', '06:00', { nextDay: true }), morning, undefined],
  [
    'run into a night',
    hours('22:30', '23:00'),
    hours('22:00', '06:00', { nextDay: true }),
    'overlap',
  ],
])('hours that %s', (_, period, other, fault) => {
  expect(findFaults([other, period], [other]).get(period)).toBe(fault);
  // What the server has accepted before keeps nobody from changing another day.
  expect(findFaults([other, period], [other, period]).size).toBe(0);
});

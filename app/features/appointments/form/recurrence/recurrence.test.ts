import { loadCulture } from '@/core/localisation';

import {
  getDayBit,
  getDaysText,
  readDays,
  readRepetitions,
  withType,
  writeDays,
} from './recurrence';

const WEDNESDAY = '2026-12-23T10:00:00';

test('the days of a series are one bit each, from Sunday on', async () => {
  await loadCulture('en-US');
  expect([getDayBit(WEDNESDAY), getDayBit('2026-12-27T10:00:00')]).toEqual([8, 1]);
  for (const [mask, text] of [
    [42, 'Monday, Wednesday and Friday'],
    [34, 'Monday and Friday'],
    [1, 'Sunday'],
    [0, ''],
  ] as const) {
    expect(writeDays(readDays(mask))).toBe(mask);
    expect(getDaysText(readDays(mask))).toBe(text);
  }
});

test('another kind of series starts afresh but ends when the last one did', () => {
  expect(withType(undefined, 2, WEDNESDAY)).toMatchObject({
    interval: 1,
    repeatSettings: 8,
    endAfter: 10,
    endOn: null,
  });
  const monthly = { interval: 3, repeatSettings: 2, endAfter: null, endOn: '2027-03-01T10:00:00' };
  expect(withType({ ...monthly, recurrentType: 3, onConflict: 1 }, 2, WEDNESDAY)).toEqual({
    interval: 1,
    repeatSettings: 8,
    recurrentType: 2,
    endAfter: null,
    endOn: '2027-03-01T10:00',
    onConflict: 1,
  });
  expect(withType(undefined, -1, WEDNESDAY)).toBeNull();
});

test('the number of repetitions stays within its bounds while it is typed', () => {
  expect(['75', '0', 'x', '12', ''].map(readRepetitions)).toEqual([50, 1, 1, 12, undefined]);
});

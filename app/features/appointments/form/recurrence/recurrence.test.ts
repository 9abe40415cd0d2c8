/*
 * Checks how a series is built, follows its start, is recognised in the server's answer and is
 * limited while typed. The starts are fixed texts, so no result depends on the day of the run.
 */
import { loadCulture } from '@/core/localisation';
import type { SeriesSettings } from '@/store/appointments/requestTypes';

import {
  followStart,
  getDayBit,
  getDaysText,
  isSameSeries,
  readDays,
  readRepetitions,
  withType,
  writeDays,
} from './recurrence';

const WEDNESDAY = '2026-12-23T10:00:00';

test('the days of a series are one bit each, from Sunday on', async () => {
  // getDaysText joins translated names, so the culture has to be loaded first.
  await loadCulture('en-US');
  // Wednesday is day 3, and 2 ** 3 is 8. Sunday is day 7, which the remainder turns into 0, and 2
  // ** 0 is 1.
  expect([getDayBit(WEDNESDAY), getDayBit('2026-12-27T10:00:00')]).toEqual([8, 1]);
  // 42 is 2 + 8 + 32, and 34 is 2 + 32.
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
  const monthly = { interval: 3, repeatSettings: 2, endAfter: null, endOn: '2027-03-01T10:00:00' };
  // Interval 3 and choice 2 belong to the monthly series and are dropped; the end stays, cut to
  // minutes.
  expect(withType({ ...monthly, recurrentType: 3, onConflict: 1 }, 2)).toEqual({
    interval: 1,
    repeatSettings: null,
    recurrentType: 2,
    endAfter: null,
    endOn: '2027-03-01T10:00',
    onConflict: 1,
  });
  expect(withType(undefined, -1)).toBeNull();
});

const SUNDAY = '2027-02-28T10:00:00';
const FIRST_OF_MARCH = '2027-03-01T23:59';

// The second item overrides a new weekly series, and only the fields in the third are compared. An
// end on 1 February lies before the start, so it moves to 28 March. In the last case onConflict is
// null instead of undefined, which marks an existing series, and the same end stays.
test.each([
  ['days that nobody has chosen', {}, { repeatSettings: 1, endAfter: 10, endOn: null }],
  ['chosen days stay', { repeatSettings: 42 }, { repeatSettings: 42 }],
  ['an end after the start stays', { endOn: FIRST_OF_MARCH }, { endOn: FIRST_OF_MARCH }],
  ['an end before it', { endOn: '2027-02-01T23:59' }, { endOn: '2027-03-28T23:59' }],
  [
    'what was agreed for an existing series stays',
    { onConflict: null, repeatSettings: 8, endOn: '2027-02-01T23:59' },
    { repeatSettings: 8, endOn: '2027-02-01T23:59' },
  ],
])('a series follows its start: %s', (_, settings, expected) => {
  const weekly = withType(undefined, 2) as SeriesSettings;
  expect(weekly).not.toHaveProperty('onConflict');
  expect(followStart({ ...weekly, ...settings }, SUNDAY)).toMatchObject(expected);
});

test('a series that the server has taken is known again', () => {
  const sent = {
    ...withType(undefined, 2),
    endAfter: null,
    endOn: FIRST_OF_MARCH,
  } as SeriesSettings;
  // Differs only in form: 1 is the Sunday bit that the unset days get from the start, and the
  // seconds are cut before comparing.
  const received = { ...sent, repeatSettings: 1, endOn: `${FIRST_OF_MARCH}:00`, onConflict: null };
  expect(isSameSeries(sent, received, SUNDAY)).toBe(true);
  expect(isSameSeries(sent, { ...received, interval: 2 }, SUNDAY)).toBe(false);
});

test('the number of repetitions stays within its bounds while it is typed', () => {
  // Text without a number and 0 both become 1, and 75 is cut to 50.
  expect(['75', '0', 'x', '12', ''].map(readRepetitions)).toEqual([50, 1, 1, 12, undefined]);
});

/*
 * Checks how a block's start and end follow each other when one of them is edited or whole days
 * are switched. Each row holds a name, the times that a helper returned and the text expected for
 * them. The rows start from two fixtures, a visit of one hour and the same day taken whole.
 */
import { format } from '@/core/dates';

import { type BlockTimes, withAllDay, withEnd, withStart } from './blockTimes';

/**
 * A date and time without an offset is parsed as local time, not as UTC.
 */
const at = (time: string) => new Date(`2027-03-${time}`);
const write = ({ start, end }: BlockTimes) =>
  [start, end].map((date) => format(date, 'DD HH:mm:ss')).join(' to ');

const visit = { allDay: false, start: at('10T09:00'), end: at('10T10:00') };
const days = withAllDay(visit, true);

test.each([
  [
    'a later start within the block',
    withStart(visit, at('10T09:30')),
    '10 09:30:00 to 10 10:00:00',
  ],
  ['a start at the end', withStart(visit, at('10T10:00')), '10 10:00:00 to 10 11:00:00'],
  ['an end at the start', withEnd(visit, at('10T09:00')), '10 08:00:00 to 10 09:00:00'],
  ['an end on another day', withEnd(visit, at('12T08:00')), '10 09:00:00 to 12 08:00:00'],
  ['whole days', days, '10 00:00:00 to 10 23:59:59'],
  ['a later first day', withStart(days, at('12T00:00')), '12 00:00:00 to 12 23:59:59'],
  ['an earlier last day', withEnd(days, at('08T23:59:59')), '08 00:00:00 to 08 23:59:59'],
  ['whole days no more', withAllDay(days, false), '10 00:00:00 to 10 23:59:59'],
])('%s', (_, times, expected) => {
  expect(write(times)).toBe(expected);
});

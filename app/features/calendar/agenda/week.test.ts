/*
 * Pins the week's start to Monday: late on Sunday 2 June still belongs to the week from 27 May.
 */
import { getISOString } from '@/core/dates';

import { getDaysRange, getWeekTitle } from './week';

test.each([
  ['2024-06-05T10:30:00', '2024-06-03T00:00:00', '3 - 9 Jun'],
  ['2024-06-02T23:59:00', '2024-05-27T00:00:00', '27 May - 2 Jun'],
])('%s lies in the week from %s, "%s"', (date, monday, title) => {
  const range = getDaysRange(date);
  expect(getISOString({ date: range.from })).toBe(monday);
  expect(getWeekTitle(range)).toBe(title);
});

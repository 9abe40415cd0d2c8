/*
 * Checks the title's year format around the width limit, and whether today counts as shown in
 * views of one day, three days and a week.
 */
import { addDays, firstDay, lastDay } from '@/core/dates';

import { getCalendarHeaderTitle } from './headerTitle';
import { getIsTodayInView } from './todayInView';

// 375 is the limit itself and still counts as small.
test.each([
  [390, 'June 2024'],
  [375, 'June 24'],
])('a window %i px wide names the month "%s"', (width, title) => {
  expect(getCalendarHeaderTitle('2024-06-05T10:00:00', width)).toBe(title);
});

/**
 * The rows are offsets from the real date, because the function under test reads the clock itself.
 */
const today = new Date();

// Three days from two days ago end today, so -2 is in view and -3 is not.
test.each([
  ['day', today, true],
  ['day', addDays(today, -1), false],
  ['threeDays', addDays(today, -2), true],
  ['threeDays', addDays(today, -3), false],
  ['threeDays', addDays(today, 1), false],
  ['agenda', firstDay(today), true],
  ['week', lastDay(today), true],
  ['allEvents', addDays(firstDay(today), -1), false],
] as const)('the %s view from %s shows today: %s', (viewMode, selectedDate, isInView) => {
  expect(getIsTodayInView(viewMode, selectedDate)).toBe(isInView);
});

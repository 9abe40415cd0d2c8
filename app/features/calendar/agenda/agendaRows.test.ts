/*
 * Checks how day rows are folded into the events that follow them, and how a selected day is found
 * in either form of the list. The dates are counted from today, so nothing here depends on a fixed
 * calendar date.
 */
import { addDays, getISOString, startOfDay } from '@/core/dates';

import type { AgendaItem } from '../requests/types';
import { dropDayRows, getSelectedDateIndex } from './agendaRows';

const today = startOfDay(new Date());
const day = (offset: number): AgendaItem => ({
  type: 'day',
  date: getISOString({ date: addDays(today, offset) }),
});
const visit: AgendaItem = { type: 'appointment', id: 1 };
const block: AgendaItem = { type: 'block', id: 2 };

const yesterday = { sectionHeaderDate: getISOString({ date: addDays(today, -1) }) };
const ofToday = { sectionHeaderDate: getISOString({ date: today }) };

// In the first case day(-1) replaces day(-2) before any event is met, and the closing day(0) has
// no event to carry it.
test.each([
  [
    'a day without events leaves no trace',
    [day(-2), day(-1), visit, block, day(0)],
    { items: [{ ...visit, ...yesterday }, block], dayIndexes: [0] },
  ],
  [
    'the first event of a day carries its date',
    [day(-1), visit, block, day(0), block, visit],
    {
      items: [{ ...visit, ...yesterday }, block, { ...block, ...ofToday }, visit],
      dayIndexes: [0, 2],
    },
  ],
])('without day rows: %s', (_, items, rows) => {
  expect(dropDayRows(items)).toEqual(rows);
});

test('the selected day is found among day rows and among dated events', () => {
  const items = [day(-1), visit, day(0), block];
  // Has a time of day, unlike the rows' midnights, so a match shows that days are compared and not
  // instants.
  const selectedDate = new Date();
  expect(getSelectedDateIndex({ items, dayIndexes: [0, 2], selectedDate })).toBe(2);
  // Without day rows the list is visit, block, and today begins at the block: index 1 instead of
  // 2.
  expect(getSelectedDateIndex({ ...dropDayRows(items), selectedDate })).toBe(1);
  expect(getSelectedDateIndex({ ...dropDayRows(items), selectedDate: addDays(today, 3) })).toBe(-1);
});

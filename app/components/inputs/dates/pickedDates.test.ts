/*
 * Checks the date arithmetic behind the pickers: merging a picked part into a date, clamping to
 * bounds, and reading typed dates and times. All cases share one `date`, whose odd seconds show
 * whether the untouched parts survive.
 */
import { parseTypedDate, parseTypedTime } from './browser/typedValues';
import { clampTime, getPickedDate } from './pickedDates';

const date = new Date(2026, 11, 24, 9, 30, 15);

test('only the picked part changes', () => {
  const picked = new Date(2028, 1, 29, 18, 7, 59);
  expect(getPickedDate('date', date, picked, {})).toEqual(new Date(2028, 1, 29, 9, 30, 15));
  expect(getPickedDate('time', date, picked, {})).toEqual(new Date(2026, 11, 24, 18, 7, 15));
});

test('bounds hold for the clock of their own day', () => {
  const bounds = {
    minimumDate: new Date(2026, 11, 24, 10),
    maximumDate: new Date(2026, 11, 26, 8),
  };
  // `toBe` asks for the same object, since `useClock` tells an allowed time by identity.
  expect(clampTime(date, bounds)).toBe(bounds.minimumDate);
  // 09:30 is past the maximum's 08:00, but on the day before it, so it has to stay.
  const dayAfter = new Date(2026, 11, 25, 9, 30);
  expect(clampTime(dayAfter, bounds)).toBe(dayAfter);
});

test.each([
  ['24/12/2026', new Date(2026, 11, 24)],
  [' 5.3 ', new Date(2026, 2, 5)],
  ['050327', new Date(2027, 2, 5)],
  ['01121957', new Date(1957, 11, 1)],
  ['1-12-57', new Date(1957, 11, 1)],
  ['29/02/2028', new Date(2028, 1, 29)],
  ['29/02/2027', undefined],
  ['12/24/2026', undefined],
  ['24', undefined],
  ['', undefined],
])('the typed date %p', (text, day) => {
  // Compared by day only, because parsed dates stand at noon and the expected ones at midnight.
  expect(parseTypedDate(text, date)?.toDateString()).toBe(day?.toDateString());
});

test.each([
  ['9', '09:00'],
  ['930', '09:30'],
  ['18.07', '18:07'],
  ['0:05', '00:05'],
  ['24:00', undefined],
  ['9:75', undefined],
  ['9:3', undefined],
])('the typed time %p', (text, time) => {
  // '930' works because the hours first try 93, find no two digits left, and fall back to 9 and
  // 30.
  expect(parseTypedTime(text, date)?.toTimeString().slice(0, 5)).toBe(time);
});

/*
 * Compares dates by wrapping the first one in Day.js, to the unit that the name or argument gives.
 * Week comparisons follow the first weekday of the locale in force. The checks against the present
 * read the clock on each call.
 */
import type { OpUnitType } from 'dayjs';

import { type DateInput, dayjs } from './dayjs';

export const isSame = (a: DateInput, b: DateInput) => dayjs(a).isSame(b);
export const isSameDay = (a: DateInput, b: DateInput) => dayjs(a).isSame(b, 'day');
export const isSameWeek = (a: DateInput, b: DateInput) => dayjs(a).isSame(b, 'week');
export const isSameMonth = (a: DateInput, b: DateInput) => dayjs(a).isSame(b, 'month');

export const isBefore = (a: DateInput, b: DateInput) => dayjs(a).isBefore(b);
export const isAfter = (a: DateInput, b: DateInput) => dayjs(a).isAfter(b);
export const isToday = (date: DateInput) => isSameDay(date, Date.now());
/**
 * Compared by day, so a time later today still counts.
 */
export const isTodayOrBefore = (date: DateInput) => !dayjs(date).isAfter(Date.now(), 'day');
export const getIsDateBeforeEndOfToday = (date: DateInput) =>
  dayjs(date).isBefore(dayjs().endOf('day'));
export const getIsTime48hLater = (date: DateInput) => dayjs(date).isAfter(dayjs().add(2, 'day'));

export function isBetween(
  start: DateInput,
  end: DateInput,
  date: DateInput,
  unit: OpUnitType = 'day',
): boolean {
  const value = dayjs(date);
  // Both ends count. By default whole days are compared, so 08:00 lies within a range that starts
  // at 23:00 on the same day.
  return !value.isBefore(start, unit) && !value.isAfter(end, unit);
}

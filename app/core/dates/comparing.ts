import type { OpUnitType } from 'dayjs';

import { type DateInput, dayjs } from './dayjs';
import { SHORTENED_DAY_FORMAT } from './formats';

export const isSame = (a: DateInput, b: DateInput) => dayjs(a).isSame(b);
export const isSameDay = (a: DateInput, b: DateInput) => dayjs(a).isSame(b, 'day');
export const isSameWeek = (a: DateInput, b: DateInput) => dayjs(a).isSame(b, 'week');
export const isSameMonth = (a: DateInput, b: DateInput) => dayjs(a).isSame(b, 'month');

/** Looks at the clock only, within one hour of it. */
export function isSame5Minutes(a: DateInput, b: DateInput): boolean {
  const [one, other] = [dayjs(a), dayjs(b)];
  return one.hour() === other.hour() && Math.abs(one.minute() - other.minute()) <= 5;
}

export const isBefore = (a: DateInput, b: DateInput) => dayjs(a).isBefore(b);
export const isAfter = (a: DateInput, b: DateInput) => dayjs(a).isAfter(b);
export const isToday = (date: DateInput) => isSameDay(date, Date.now());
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
  return !value.isBefore(start, unit) && !value.isAfter(end, unit);
}

/** Whether a date lies within the days and, on each of them, the hours of two texts. */
export function isBetweenTime(start: string, end: string, date: DateInput): boolean {
  const value = dayjs(date);
  const seconds = (value.hour() * 60 + value.minute()) * 60 + value.second();
  return (
    isBetween(start, end, value) && seconds >= secondsOfDay(start) && seconds <= secondsOfDay(end)
  );
}

function secondsOfDay(text: string): number {
  const time = text.slice(text.indexOf('T') + 1);
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map((part) => parseInt(part, 10));
  return (hours * 60 + minutes) * 60 + seconds;
}

export function isValidDate(value: unknown): boolean {
  if (value instanceof Date) return !Number.isNaN(value.getTime());
  return typeof value === 'string' && dayjs(value).format(SHORTENED_DAY_FORMAT) === value;
}

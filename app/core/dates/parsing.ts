import { type DateInput, dayjs, type LibraryDate } from './dayjs';

export function newDate(
  value?: DateInput,
  pattern?: string,
  locale?: string,
  strict?: boolean,
): LibraryDate {
  return dayjs(value, pattern, locale, strict);
}

/** The date, at the clock time of the other one when that is given. */
export function parse(date: DateInput, time?: DateInput): Date {
  const value = dayjs(date);
  if (time === undefined) return value.toDate();
  const clock = dayjs(time);
  return value.hour(clock.hour()).minute(clock.minute()).second(clock.second()).toDate();
}

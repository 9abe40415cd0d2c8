import { type DateInput, dayjs, type LibraryDate } from './dayjs';

export function getTime(date: DateInput): { hour: number; minute: number } {
  const value = dayjs(date);
  return { hour: value.hour(), minute: value.minute() };
}

/** 0 for Sunday to 6 for Saturday. */
export const numberDay = (date: DateInput) => dayjs(date).day();

/** 1 for Monday to 7 for Sunday. */
export const getIsoWeek = (date: DateInput) => dayjs(date).day() || 7;

/** The weekday as written in the text, whatever its offset. */
export const getDayOfWeekWithUTCOffset = (text: string) => getIsoWeek(text.slice(0, 10));

export const getTimeInHours = (date: LibraryDate = dayjs()) =>
  date.hour() + date.minute() / 60 + date.second() / 3600;

/** The hour in UTC from just above 0 to 24. */
export function getHoursWithUTCOffset(date: LibraryDate): number {
  const hours = date.hour() - date.utcOffset() / 60;
  return hours <= 0 ? hours + 24 : hours;
}

export const countMinutes = (a: DateInput, b: DateInput) => dayjs(b).diff(a, 'minute');
export const countYears = (date: DateInput) => dayjs().diff(date, 'year');

import type { DateInput } from '@/core/dates';

/** A day gets the current time; a date-time text, as the grid of hours reports it, keeps its own. */
export function getDateForEvent(date: DateInput): DateInput {
  if (!(date instanceof Date)) return date;
  const now = new Date();
  return new Date(
    date.getFullYear(),
    date.getMonth(),
    date.getDate(),
    now.getHours(),
    now.getMinutes(),
  );
}

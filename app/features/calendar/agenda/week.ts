import { addDays, type DateInput, firstDay, format, isBetween, isSameMonth } from '@/core/dates';
import { getCapitalisedString } from '@/core/utils/texts';

const DAYS_TO_SUNDAY = 6;

/** The week of a date, by the clock on the wall: a day may have 23 or 25 hours. */
export function getDaysRange(date: DateInput) {
  const from = firstDay(date);
  const to = addDays(from, DAYS_TO_SUNDAY);
  return { from, to, isTodayInWeek: isBetween(from, to, new Date()) };
}

/** "3 - 9 Jun", or "27 May - 2 Jun" over two months. */
export function getWeekTitle({ from, to }: { from: Date; to: Date }) {
  const start = format(from, isSameMonth(from, to) ? 'D -' : 'D MMM -');
  return `${getCapitalisedString(start)} ${getCapitalisedString(format(to, 'D MMM'))}`;
}

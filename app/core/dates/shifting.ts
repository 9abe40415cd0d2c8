import { type DateInput, dayjs, type LibraryDate } from './dayjs';

const FIVE_MINUTES = 5 * 60 * 1000;

export const addDays = (date: DateInput, count: number) => dayjs(date).add(count, 'day').toDate();
export const addMinutes = (date: DateInput, count: number) =>
  dayjs(date).add(count, 'minute').toDate();
export const addMonth = (date: DateInput, count: number) =>
  dayjs(date).add(count, 'month').toDate();
export const addYears = (date: DateInput, count: number) => dayjs(date).add(count, 'year').toDate();

export const setTime = (date: DateInput, hour: number, minute: number): LibraryDate =>
  dayjs(date).hour(hour).minute(minute);

export const lastHour = (date: DateInput) => dayjs(date).hour(23).minute(59).second(59).toDate();
export const startOfDay = (date: DateInput) => dayjs(date).startOf('day').toDate();
export const endOfDay = (date: DateInput) => dayjs(date).endOf('day').toDate();
/** Monday's first moment. */
export const firstDay = (date: DateInput) => dayjs(date).startOf('week').toDate();
/** Sunday's last moment. */
export const lastDay = (date: DateInput) => dayjs(date).endOf('week').toDate();
export const now = () => dayjs().second(0).millisecond(0).toDate();

/** The next multiple of five minutes. */
export const roundDate = (date: Date | LibraryDate) =>
  new Date(Math.ceil(date.valueOf() / FIVE_MINUTES) * FIVE_MINUTES);

/** The first date and one more for each whole day that lies between the two. */
export function getDaysBetween(a: DateInput, b: DateInput): Date[] {
  const days = Math.abs(dayjs(b).diff(a, 'day'));
  return Array.from({ length: days + 1 }, (_, index) => addDays(a, index));
}

/*
 * Moves a date by calendar units or to the edge of one, and gives back a new Date.
 */
import { type DateInput, dayjs } from './dayjs';

/**
 * Counts calendar days, so the clock time stays when the clocks change; adding 1440 minutes would
 * shift it.
 */
export const addDays = (date: DateInput, count: number) => dayjs(date).add(count, 'day').toDate();
export const addMinutes = (date: DateInput, count: number) =>
  dayjs(date).add(count, 'minute').toDate();
/**
 * A day that the target month lacks becomes its last: 31 January plus 1 is 28 or 29 February.
 */
export const addMonth = (date: DateInput, count: number) =>
  dayjs(date).add(count, 'month').toDate();
export const addYears = (date: DateInput, count: number) => dayjs(date).add(count, 'year').toDate();
export const startOfDay = (date: DateInput) => dayjs(date).startOf('day').toDate();
export const endOfDay = (date: DateInput) => dayjs(date).endOf('day').toDate();
/** Monday's first moment. */
export const firstDay = (date: DateInput) => dayjs(date).startOf('week').toDate();
/** Sunday's last moment. */
export const lastDay = (date: DateInput) => dayjs(date).endOf('week').toDate();
export const now = () => dayjs().second(0).millisecond(0).toDate();

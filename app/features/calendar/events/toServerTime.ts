import { format, getISOString, isSame, startOfDay } from '@/core/dates';

/**
 * Where the clocks go forward at midnight, a day begins at one o'clock. The server knows that
 * moment as midnight, and an event saved again must not move.
 */
export const toServerTime = (date: Date) =>
  isSame(date, startOfDay(date)) ? format(date, 'YYYY-MM-DD[T00:00:00]') : getISOString({ date });

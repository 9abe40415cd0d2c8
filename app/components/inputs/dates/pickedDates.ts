import { isSameDay } from '@/core/dates';

export type PickerMode = 'date' | 'time';

export interface DateBounds {
  minimumDate?: Date;
  maximumDate?: Date;
}

/** The day of `picked` at the clock time of `date`. */
export function withDay(date: Date, picked: Date): Date {
  // In the night when clocks go back, setting the same hour could mean the other one.
  if (isSameDay(date, picked)) return date;
  const result = new Date(date);
  result.setFullYear(picked.getFullYear(), picked.getMonth(), picked.getDate());
  return result;
}

/** The day of `date` at the hours and minutes of `picked`. */
export function withTime(date: Date, picked: Date): Date {
  const [hours, minutes] = [picked.getHours(), picked.getMinutes()];
  if (date.getHours() === hours && date.getMinutes() === minutes) return date;
  const result = new Date(date);
  result.setHours(hours, minutes);
  return result;
}

/** What a picker hands back: the date that it started from, with only the picked part changed. */
export function getPickedDate(mode: PickerMode, date: Date, picked: Date, bounds: DateBounds) {
  return mode === 'date' ? withDay(date, picked) : clampTime(withTime(date, picked), bounds);
}

/** A bound limits the times of its own day; on any other day it says nothing about the clock. */
export function clampTime(date: Date, { minimumDate, maximumDate }: DateBounds): Date {
  if (minimumDate && date < minimumDate && isSameDay(date, minimumDate)) return minimumDate;
  if (maximumDate && date > maximumDate && isSameDay(date, maximumDate)) return maximumDate;
  return date;
}

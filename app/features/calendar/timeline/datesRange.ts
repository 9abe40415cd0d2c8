import {
  addDays,
  addYears,
  type DateInput,
  firstDay,
  getISOString,
  isAfter,
  isBefore,
  isBetween,
  isSameDay,
  isSameWeek,
  lastDay,
} from '@/core/dates';

import { VIEW_MODES, type ViewMode } from '../shared/constants';

const YEARS_EACH_WAY = 2;
const today = new Date();

/** The days that the grid can show. Other objects, though equal, would make it lay out all of them anew. */
export const GRID_BOUNDS = {
  minimumDate: addYears(today, -YEARS_EACH_WAY),
  maximumDate: addYears(today, YEARS_EACH_WAY),
};

/** The date itself, or the grid's nearest one. */
export function toGridDate(date: DateInput): DateInput {
  const { minimumDate, maximumDate } = GRID_BOUNDS;
  if (isBefore(date, minimumDate)) return minimumDate;
  return isAfter(date, maximumDate) ? maximumDate : date;
}

export interface DatesRange {
  startDate: string;
  endDate: string;
}

/** Three whole weeks, so that a swipe within them asks the server nothing. */
export const getDatesRange = (date: DateInput): DatesRange => ({
  startDate: getISOString({ date: firstDay(addDays(date, -7)) }),
  endDate: getISOString({ date: lastDay(addDays(date, 7)) }),
});

/** Whether all days that a view shows from this date on are loaded. */
export function coversDate({ startDate, endDate }: DatesRange, date: DateInput, view: ViewMode) {
  const days = view === VIEW_MODES.THREE_DAYS ? [0, 1, 2] : [0];
  return days.every((count) => isBetween(startDate, endDate, addDays(date, count)));
}

/** Whether a view that begins at the first date begins where the other one would put it. */
export const isInView = (firstShown: DateInput, date: DateInput, view: ViewMode) =>
  view === VIEW_MODES.DAY || view === VIEW_MODES.THREE_DAYS
    ? isSameDay(firstShown, date)
    : isSameWeek(firstShown, date);

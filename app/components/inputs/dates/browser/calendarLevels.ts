/*
 * Describes the three pages of the calendar as data: which cells a page has, how they and the
 * title read, and how far a step or a page turn goes. `useCalendar` picks the rules of its level
 * and moves the mark with them, and the helpers at the end compare dates with each other and with
 * the bounds.
 */
import { addDays, addMonth, addYears, format, isBetween, newDate } from '@/core/dates';

import type { DateBounds } from '../pickedDates';

export type CalendarLevel = 'day' | 'month' | 'year';

interface LevelRules {
  columns: number;
  getCells: (shown: Date) => Date[];
  getTitle: (shown: Date) => string;
  getText: (cell: Date) => string;
  /** By a number of cells. */
  move: (date: Date, count: number) => Date;
  /** By a number of pages. */
  turn: (date: Date, count: number) => Date;
  /** Cells of the page before or after this one look fainter. */
  isOnPage: (cell: Date, shown: Date) => boolean;
}

const YEARS = 20;
/**
 * Pages start at multiples of 20, whichever year is marked: 2026 - 2026 % 20 = 2020, so the page
 * runs from 2020 to 2039.
 */
const firstYear = (date: Date) => date.getFullYear() - (date.getFullYear() % YEARS);

// At noon, since some clocks change at midnight.
const day = (year: number, month: number, date: number) => new Date(year, month, date, 12);
const times = <T>(count: number, make: (index: number) => T) =>
  Array.from({ length: count }, (_, index) => make(index));

/** Days of a month, months of a year, years: each a page of cells. */
export const calendarLevels: Record<CalendarLevel, LevelRules> = {
  day: {
    columns: 7,
    getCells(shown) {
      const [year, month] = [shown.getFullYear(), shown.getMonth()];
      // `getDay` counts from Sunday as 0, and this counts from Monday. 1 December 2026 is a
      // Tuesday: (2 + 6) % 7 = 1, so the first cell is day 0 of December, which `Date` reads as 30
      // November.
      const daysBefore = (day(year, month, 1).getDay() + 6) % 7;
      // Six full weeks, enough for six days before the first plus 31. The fixed count keeps each
      // month equally high.
      return times(42, (index) => day(year, month, 1 - daysBefore + index));
    },
    getTitle: (shown) => format(shown, 'MMMM YYYY'),
    getText: (cell) => String(cell.getDate()),
    move: addDays,
    turn: addMonth,
    isOnPage: (cell, shown) => cell.getMonth() === shown.getMonth(),
  },
  month: {
    columns: 3,
    getCells: (shown) => times(12, (month) => day(shown.getFullYear(), month, 1)),
    getTitle: (shown) => String(shown.getFullYear()),
    getText: (cell) => format(cell, 'MMM'),
    move: addMonth,
    turn: addYears,
    isOnPage: () => true,
  },
  year: {
    columns: 4,
    getCells: (shown) => times(YEARS, (index) => day(firstYear(shown) + index, 0, 1)),
    getTitle: (shown) => `${firstYear(shown)} - ${firstYear(shown) + YEARS - 1}`,
    getText: (cell) => String(cell.getFullYear()),
    move: addYears,
    turn: (date, count) => addYears(date, count * YEARS),
    isOnPage: () => true,
  },
};

export const isSameCell = (a: Date, b: Date, level: CalendarLevel) => newDate(a).isSame(b, level);

export function isWithin(cell: Date, level: CalendarLevel, bounds: DateBounds): boolean {
  // A missing bound is replaced by the cell, which leaves that side open. The comparison is by
  // whole units of the level: with a minimum of 10 December, the month of December can still be
  // chosen.
  return isBetween(bounds.minimumDate ?? cell, bounds.maximumDate ?? cell, cell, level);
}

/** The nearest day that may be picked. */
export function clampDay(date: Date, bounds: DateBounds): Date {
  if (isWithin(date, 'day', bounds)) return date;
  const { minimumDate = date, maximumDate = date } = bounds;
  // Without a minimum, `date` is compared with itself, which is false and leads to the maximum.
  return date < minimumDate ? minimumDate : maximumDate;
}

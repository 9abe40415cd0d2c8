import { type DateInput, isSameDay } from '@/core/dates';

import type { AgendaItem } from '../requests/types';
import { ITEM } from '../shared/constants';

export interface AgendaRows {
  items: AgendaItem[];
  /** Where the days begin, rising. */
  dayIndexes: number[];
}

/** Takes the day rows out: the first row of each day carries the date instead. */
export function dropDayRows(items: readonly AgendaItem[]): AgendaRows {
  const rows: AgendaRows = { items: [], dayIndexes: [] };
  let day: string | undefined;
  for (const item of items) {
    if (item.type === ITEM.DAY) {
      day = item.date;
    } else if (day === undefined) {
      rows.items.push(item);
    } else {
      rows.dayIndexes.push(rows.items.length);
      rows.items.push({ ...item, sectionHeaderDate: day });
      day = undefined;
    }
  }
  return rows;
}

interface Selection {
  selectedDate: DateInput;
  dayIndexes: readonly number[];
  items: readonly AgendaItem[];
}

/** Where the selected day begins, or -1. */
export function getSelectedDateIndex({ selectedDate, dayIndexes, items }: Selection) {
  const index = dayIndexes.find((position) => {
    const item = items[position];
    const date = item?.sectionHeaderDate ?? (item?.type === ITEM.DAY ? item.date : undefined);
    return date !== undefined && isSameDay(date, selectedDate);
  });
  return index ?? -1;
}

/** By the device's clock, as in the other views: for the server it may be another day. */
export const getTodayIndex = (rows: AgendaRows) =>
  getSelectedDateIndex({ ...rows, selectedDate: new Date() });

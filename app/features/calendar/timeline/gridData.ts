import type { UnavailableHourProps } from '@howljs/calendar-kit';

import { format, newDate } from '@/core/dates';

import type { CalendarEvents, TimelineEvent } from '../requests/types';

const MINUTES_OF_DAY = 24 * 60;
/** What an event without an end, or with one before its start, takes up. */
const SHORTEST_EVENT = 15;

/** What stands for the appointment that a press on the grid would make. */
export interface Placeholder {
  start: string;
  end: string;
}

/** An event's part of one day, in minutes from midnight. */
export interface GridEvent {
  id: string;
  /** The event as the server sent it; a placeholder has none. */
  record?: TimelineEvent;
  from: number;
  to: number;
}

/** By the day's first moment. */
export type GridEvents = Record<number, GridEvent[]>;

/** Without the dates' library: three weeks of events ask for hundreds. */
const midnightOf = (date: Date, daysLater = 0) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + daysLater);

const toDate = (date: string) => newDate(date).toDate();
const minutesOf = (date: Date) => date.getHours() * 60 + date.getMinutes();

function splitByDay(start: Date, end: Date) {
  const parts: { day: Date; from: number; to: number }[] = [];
  let day = midnightOf(start);
  do {
    const next = midnightOf(day, 1);
    parts.push({
      day,
      from: start > day ? minutesOf(start) : 0,
      to: end < next ? minutesOf(end) : MINUTES_OF_DAY,
    });
    day = next;
  } while (day < end);
  return parts;
}

export function toGridEvents(records: TimelineEvent[], placeholder?: Placeholder) {
  const byDay: GridEvents = {};
  const add = (id: string, start: Date, end: Date, record?: TimelineEvent) => {
    for (const { day, from, to } of splitByDay(start, end)) {
      const part = { id, record, from, to: to > from ? to : from + SHORTEST_EVENT };
      byDay[day.getTime()] = [...(byDay[day.getTime()] ?? []), part];
    }
  };
  for (const record of records) {
    // Ids are unique within one kind of event only.
    const id = `${record.type}-${record.id}-${record.start}`;
    add(id, toDate(record.start), toDate(record.end || record.start), record);
  }
  if (placeholder) add('placeholder', toDate(placeholder.start), toDate(placeholder.end));
  return byDay;
}

/** The hours to shade, by day. */
export function toUnavailableHours(spans: CalendarEvents['unavailableHours']) {
  const byDay: Record<string, UnavailableHourProps[]> = {};
  for (const { start, end } of spans ?? []) {
    for (const { day, from, to } of splitByDay(toDate(start), toDate(end))) {
      const name = format(day, 'YYYY-MM-DD');
      const hours = { start: from, end: to, enableBackgroundInteraction: true };
      byDay[name] = [...(byDay[name] ?? []), hours];
    }
  }
  return byDay;
}

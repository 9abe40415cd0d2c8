import type { EventItem, UnavailableHourProps } from '@howljs/calendar-kit';

import { addDays, format, newDate, startOfDay } from '@/core/dates';

import type { CalendarEvents, TimelineEvent } from '../requests/types';

const DAY = 'YYYY-MM-DD';
const MINUTES_OF_DAY = 24 * 60;

/** What stands for the appointment that a press on the grid would make. */
export interface Placeholder {
  start: string;
  end: string;
}

export interface GridEvent extends EventItem {
  /** The event as the server sent it; a placeholder has none. */
  record?: TimelineEvent;
}

const atMoment = (date: string) => ({ dateTime: newDate(date).toDate().toISOString() });

/** Ids are unique within one kind of event only; an event without an end gets its start's. */
export const toGridEvent = (record: TimelineEvent): GridEvent => ({
  id: `${record.type}-${record.id}-${record.start}`,
  start: atMoment(record.start),
  end: atMoment(record.end || record.start),
  record,
});

export const toGridPlaceholder = ({ start, end }: Placeholder): GridEvent => ({
  id: 'placeholder',
  start: { dateTime: start },
  end: { dateTime: end },
});

const minutesOf = (date: string) => newDate(date).hour() * 60 + newDate(date).minute();

/** The hours to shade, by day; a span over midnight shades its part of each day. */
export function toUnavailableHours(spans: CalendarEvents['unavailableHours']) {
  const byDay: Record<string, UnavailableHourProps[]> = {};
  for (const { start, end } of spans ?? []) {
    const lastDay = format(end, DAY);
    let from = minutesOf(start);
    for (let day = startOfDay(start); format(day, DAY) <= lastDay; day = addDays(day, 1)) {
      const name = format(day, DAY);
      const to = name === lastDay ? minutesOf(end) : MINUTES_OF_DAY;
      const hours = { start: from, end: to, enableBackgroundInteraction: true };
      if (from < to) byDay[name] = [...(byDay[name] ?? []), hours];
      from = 0;
    }
  }
  return byDay;
}

import type * as GridUtilities from '@howljs/calendar-kit/lib/typescript/utils/eventUtils';

import { handleStatus } from '@/core/appointmentStatus';

import { EVENT_TYPE } from '../shared/constants';
import type { GridEvent } from './gridData';

const utilities: typeof GridUtilities = require('@howljs/calendar-kit/lib/module/utils/eventUtils');

/** In shares of the day's column. */
export type EventPlace = Record<'top' | 'bottom' | 'left' | 'right', `${number}%`>;

const MINUTES_OF_DAY = 24 * 60;
/** The time that the smallest event covers on the grid: two that are closer stand side by side. */
const SHORTEST_SHOWN = 10;
/** In px: where many events share a narrow column they overlap, so that each can still be pressed. */
const NARROWEST = 20;
/** The share of the column in which a cancelled visit looks out from behind the one that got its time. */
export const STRIP = 0.12;

/** The grid's own arithmetic asks for more than it reads. */
const UNUSED = { date: '' };

const percent = (share: number): `${number}%` => `${Math.round(share * 10_000) / 100}%`;

/** Lays events out side by side where they overlap: each with its left and right end in the column. */
function packEvents(events: GridEvent[], columnWidth: number) {
  const items = events.map((event) => {
    const { id, from, to } = event;
    return {
      id,
      localId: id,
      start: UNUSED,
      end: UNUSED,
      event,
      // Only compared with each other: minutes do as well as moments.
      _internal: {
        startUnix: from,
        endUnix: Math.max(to, from + SHORTEST_SHOWN),
        duration: to - from,
      },
    };
  });
  return utilities.populateEvents(items).map(({ event, _internal }) => {
    const { index = 0, columnSpan = 1, total = 1 } = _internal;
    const width = Math.max(1 / total, Math.min(NARROWEST / columnWidth, 1));
    const step = total > 1 ? (1 - width) / (total - 1) : 0;
    const left = index * step;
    return { event: event as GridEvent, left, right: left + (columnSpan - 1) * step + width };
  });
}

const lastsAllDay = ({ from, to }: GridEvent) => from === 0 && to >= MINUTES_OF_DAY - 1;
const isCanceled = ({ record }: GridEvent) =>
  record?.type === EVENT_TYPE.APPOINTMENT && handleStatus(record.status).isCanceled;

/**
 * Where the events of a day stand in its column, from back to front: what lasts all day, what was
 * cancelled, and all that takes place.
 */
export function placeEvents(events: GridEvent[], columnWidth: number) {
  const allDay = events.filter(lastsAllDay);
  const canceled = events.filter((event) => !lastsAllDay(event) && isCanceled(event));
  const others = events.filter((event) => !lastsAllDay(event) && !isCanceled(event));
  const hidesCanceled = ({ from, to }: GridEvent) =>
    canceled.some((visit) => visit.from < to && from < visit.to);

  const places = [
    ...packEvents(allDay, columnWidth),
    ...packEvents(canceled, columnWidth),
    ...packEvents(others, columnWidth).map(({ event, left, right }) => {
      const beforeStrip = Math.max(1 - STRIP, (left + right) / 2);
      return { event, left, right: hidesCanceled(event) ? Math.min(right, beforeStrip) : right };
    }),
  ];
  return places.map(({ event: { id, record, from, to }, left, right }) => ({
    id,
    record,
    times: { from, to },
    place: {
      // A minute's gap sets it off from the one before.
      top: percent((from + 1) / MINUTES_OF_DAY),
      bottom: percent(1 - to / MINUTES_OF_DAY),
      left: percent(left),
      right: percent(1 - right),
    },
  }));
}

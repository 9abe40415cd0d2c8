import { handleStatus } from '@/core/appointmentStatus';

import { EVENT_TYPE } from '../shared/constants';
import type { GridEvent } from './gridData';

/** In shares of the day's column. */
export type EventPlace = Record<'top' | 'bottom' | 'left' | 'right', `${number}%`>;

const MINUTES_OF_DAY = 24 * 60;
/** The time that the smallest event covers on the grid: two that are closer stand side by side. */
const SHORTEST_SHOWN = 10;
/** In px: narrower cards don't stand side by side if they can lie on each other instead. */
const NARROWEST = 60;
/** In px: what an event shows of itself beside a later one that lies on it. */
const EDGE = 6;
/** The share of the column in which a cancelled visit looks out from behind the one that got its time. */
export const STRIP = 0.12;

const percent = (share: number): `${number}%` => `${Math.round(share * 10_000) / 100}%`;

const endOf = ({ from, to }: GridEvent) => Math.max(to, from + SHORTEST_SHOWN);
const meet = (a: GridEvent, b: GridEvent) => a.from < endOf(b) && b.from < endOf(a);

/** Puts events that touch each other into lanes, each into the first that is free. */
function toLanes(events: GridEvent[]) {
  const groups: GridEvent[][][] = [];
  let end = 0;
  for (const event of [...events].sort((a, b) => a.from - b.from || b.to - a.to)) {
    if (event.from >= end) groups.push([]);
    const lanes = groups.at(-1) ?? [];
    const free = lanes.find((lane) => !lane.some((other) => meet(event, other)));
    if (free) free.push(event);
    else lanes.push([event]);
    end = Math.max(end, endOf(event));
  }
  return groups;
}

/**
 * Lays events out side by side where they overlap: each with its left and right end in the column. In a
 * narrow one, an event lies on those that began earlier, below their names.
 */
function packEvents(events: GridEvent[], columnWidth: number) {
  return toLanes(events).flatMap((lanes) => {
    const laneWidth = 1 / lanes.length;
    const isNarrow = laneWidth * columnWidth < NARROWEST;
    const leavesName = (event: GridEvent, other: GridEvent) =>
      isNarrow && Math.abs(event.from - other.from) >= SHORTEST_SHOWN;

    /** How far an event reaches over the lanes next to its own. */
    function reachOver(event: GridEvent, nextLanes: GridEvent[][]) {
      let width = 0;
      for (const lane of nextLanes) {
        const others = lane.filter((other) => meet(event, other));
        if (!others.every((other) => leavesName(event, other))) break;
        width += laneWidth - (others.length > 0 ? EDGE / columnWidth : 0);
      }
      return width;
    }

    const places = lanes.flatMap((lane, index) =>
      lane.map((event) => {
        const later = lanes.flat().filter((other) => other.from > event.from && meet(event, other));
        const covers = later.filter((other) => leavesName(event, other));
        return {
          event,
          left: index * laneWidth - reachOver(event, lanes.slice(0, index).reverse()),
          right: (index + 1) * laneWidth + reachOver(event, lanes.slice(index + 1)),
          coveredFrom: Math.min(event.to, ...covers.map(({ from }) => from)),
        };
      }),
    );
    return places.sort((a, b) => a.event.from - b.event.from);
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
    ...packEvents(others, columnWidth).map(({ event, left, right, coveredFrom }) => {
      const beforeStrip = Math.max(1 - STRIP, (left + right) / 2);
      const end = hidesCanceled(event) ? Math.min(right, beforeStrip) : right;
      return { event, left, right: end, coveredFrom };
    }),
  ];
  return places.map(({ event: { id, record, from, to }, left, right, coveredFrom }) => ({
    id,
    record,
    times: { from, to },
    size: { width: right - left, minutes: to - from - 1, coveredMinutes: to - coveredFrom },
    place: {
      // A minute's gap sets it off from the one before.
      top: percent((from + 1) / MINUTES_OF_DAY),
      bottom: percent(1 - to / MINUTES_OF_DAY),
      left: percent(left),
      right: percent(1 - right),
    },
  }));
}

import type * as GridUtilities from '@howljs/calendar-kit/lib/typescript/utils/eventUtils';

import type { GridEvent } from './gridData';

const utilities: typeof GridUtilities = require('@howljs/calendar-kit/lib/module/utils/eventUtils');

/** In shares of the day's column. */
export type EventPlace = Record<'top' | 'bottom' | 'left' | 'right', `${number}%`>;

const MINUTES_OF_DAY = 24 * 60;
/** The time that the smallest event covers on the grid: two that are closer stand side by side. */
const SHORTEST_SHOWN = 10;

/** The grid's own arithmetic asks for more than it reads. */
const UNUSED = { date: '' };

const percent = (part: number, whole: number): `${number}%` => `${(100 * part) / whole}%`;

/** Where the events of a day stand in its column: side by side those that overlap. */
export function placeEvents(events: GridEvent[]) {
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
    const { id, record, from, to } = event as GridEvent;
    const { index = 0, columnSpan = 1, total = 1 } = _internal;
    return {
      id,
      record,
      times: { from, to },
      place: {
        // A minute's gap sets it off from the one before.
        top: percent(from + 1, MINUTES_OF_DAY),
        bottom: percent(MINUTES_OF_DAY - to, MINUTES_OF_DAY),
        left: percent(index, total),
        right: percent(total - index - columnSpan, total),
      },
    };
  });
}

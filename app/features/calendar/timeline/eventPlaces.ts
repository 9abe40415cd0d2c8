import type * as GridUtilities from '@howljs/calendar-kit/lib/typescript/utils/eventUtils';

import type { GridEvent } from './gridData';

const utilities: typeof GridUtilities = require('@howljs/calendar-kit/lib/module/utils/eventUtils');

/** In shares of the day's column. */
export type EventPlace = Record<'top' | 'bottom' | 'left' | 'right', `${number}%`>;

const MINUTES_OF_DAY = 24 * 60;

/** The grid's own arithmetic asks for more than it reads. */
const UNUSED = { date: '' };

const percent = (part: number, whole: number): `${number}%` => `${(100 * part) / whole}%`;

/** Where the events of a day stand in its column: side by side those that overlap. */
export function placeEvents(events: GridEvent[]) {
  const items = events.map(({ id, from, to, record }) => ({
    id,
    localId: id,
    start: UNUSED,
    end: UNUSED,
    record,
    // Only compared with each other: minutes do as well as moments.
    _internal: { startUnix: from, endUnix: to, duration: to - from },
  }));
  return utilities.populateEvents(items).map(({ id, record, _internal }) => {
    const { startUnix: from, endUnix: to, index = 0, columnSpan = 1, total = 1 } = _internal;
    return {
      id,
      record: record as GridEvent['record'],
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

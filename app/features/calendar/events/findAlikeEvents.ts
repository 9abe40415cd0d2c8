import { askNow } from '@/store/askNow';

import { GET_CALENDAR_EVENTS } from '../requests/queries';
import type { BlockEvent, ReminderEvent } from '../requests/types';
import { EVENT_TYPE } from '../shared/constants';

interface Wanted {
  type: (BlockEvent | ReminderEvent)['type'];
  doctorId: number;
  start: string;
  /** Without any, in all of the doctor's. */
  schedules?: number[];
  text?: string;
}

const textOf = (event: BlockEvent | ReminderEvent) =>
  (event.type === EVENT_TYPE.BLOCK ? event.comments : event.title) ?? '';

const MINUTE = 'YYYY-MM-DDTHH:mm'.length;

/** The ids of the blocks or reminders that begin at that time with that text. */
export async function findAlikeEvents({
  type,
  doctorId,
  start,
  schedules = [],
  text = '',
}: Wanted) {
  const [day] = start.split('T');
  const input = { from: `${day}T00:00:00`, to: `${day}T23:59:59`, doctorId, schedules };
  const { calendarEvents } = await askNow(GET_CALENDAR_EVENTS, { input });
  return (calendarEvents?.events ?? [])
    .filter(
      (event) =>
        event.type === type &&
        event.start.slice(0, MINUTE) === start.slice(0, MINUTE) &&
        textOf(event) === text,
    )
    .map(({ id }) => Number(id));
}

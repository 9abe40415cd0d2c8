import { getStoreClient } from '@/store';

import { GET_CALENDAR_EVENTS } from '../requests/queries';
import type { BlockEvent, ReminderEvent } from '../requests/types';
import { EVENT_TYPE } from '../shared/constants';

/** A new block or reminder that was sent, and may have arrived though no answer came. */
export interface SentEvent {
  type: (BlockEvent | ReminderEvent)['type'];
  doctorId: number;
  start: string;
  text: string;
}

const textOf = (event: BlockEvent | ReminderEvent) =>
  (event.type === EVENT_TYPE.BLOCK ? event.comments : event.title) ?? '';

const MINUTE = 'YYYY-MM-DDTHH:mm'.length;

/** Gives its id if it is there: sent once more, it would be there twice. */
export async function findSentEvent(sent?: SentEvent): Promise<number | undefined> {
  if (!sent) return undefined;
  const { type, doctorId, start, text } = sent;
  const [day] = start.split('T');
  const client = await getStoreClient();
  const { data } = await client.query({
    query: GET_CALENDAR_EVENTS,
    variables: {
      input: { from: `${day}T00:00:00`, to: `${day}T23:59:59`, doctorId, schedules: [] },
    },
    fetchPolicy: 'no-cache',
  });
  const found = data?.calendarEvents?.events?.find(
    (event) =>
      event.type === type &&
      event.start.slice(0, MINUTE) === start.slice(0, MINUTE) &&
      textOf(event) === text,
  );
  return found && Number(found.id);
}

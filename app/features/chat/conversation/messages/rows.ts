import type { Outgoing } from '../composer/useSending';
import type { ChatMessage } from '../session/chatMessage';

type MessageRow = { kind: 'message'; key: string; message: ChatMessage; isFirstOfRun: boolean };

export type Row =
  | { kind: 'day'; key: string; date: number }
  | { kind: 'outgoing'; key: string; outgoing: Outgoing }
  | MessageRow;

const dayOf = (time: number) => new Date(time).setHours(0, 0, 0, 0);

const known = new WeakMap<ChatMessage, MessageRow>();

/** The same row as before, if nothing about it has changed: the list then leaves it as it is. */
function toRow(message: ChatMessage, isFirstOfRun: boolean): MessageRow {
  const before = known.get(message);
  if (before?.isFirstOfRun === isFirstOfRun) return before;
  const row: MessageRow = {
    kind: 'message',
    key: String(message.messageId),
    message,
    isFirstOfRun,
  };
  known.set(message, row);
  return row;
}

/** The list's rows, the oldest first: messages under their days, and last those on their way. */
export function toRows(messages: ChatMessage[], outgoing: Outgoing[]): Row[] {
  const rows: Row[] = [];
  let day = 0;
  let previous: ChatMessage | undefined;
  for (const message of messages) {
    const ownDay = dayOf(message.createdAt);
    const isNewDay = ownDay !== day;
    if (isNewDay) rows.push({ kind: 'day', key: `day-${ownDay}`, date: ownDay });
    rows.push(toRow(message, isNewDay || previous?.isOwn !== message.isOwn));
    day = ownDay;
    previous = message;
  }
  for (const each of outgoing) {
    rows.push({ kind: 'outgoing', key: `outgoing-${each.key}`, outgoing: each });
  }
  return rows;
}

import type { ChatMessage } from '../session/chatMessage';

type MessageRow = { kind: 'message'; key: string; message: ChatMessage; isFirstOfRun: boolean };

export type Row = { kind: 'day'; key: string; date: number } | MessageRow;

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

/** The list's rows, the oldest first: messages under their days. */
export function toRows(messages: ChatMessage[]): Row[] {
  const rows: Row[] = [];
  let day = 0;
  let previous: ChatMessage | undefined;
  for (const message of messages) {
    const ownDay = dayOf(message.createdAt);
    // What is on its way has the time of this device, whose clock may be slow.
    const isNewDay = ownDay > day;
    if (isNewDay) rows.push({ kind: 'day', key: `day-${ownDay}`, date: ownDay });
    rows.push(toRow(message, isNewDay || previous?.isOwn !== message.isOwn));
    day = Math.max(day, ownDay);
    previous = message;
  }
  return rows;
}

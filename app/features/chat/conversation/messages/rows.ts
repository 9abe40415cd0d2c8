import type { Outgoing } from '../composer/useSending';
import type { ChatMessage } from '../session/chatMessage';

export type Row =
  | { kind: 'day'; key: string; date: number }
  | { kind: 'message'; key: string; message: ChatMessage; isFirstOfRun: boolean }
  | { kind: 'outgoing'; key: string; outgoing: Outgoing };

const dayOf = (time: number) => new Date(time).setHours(0, 0, 0, 0);

/** The list's rows, the oldest first: messages under their days, and last those on their way. */
export function toRows(messages: ChatMessage[], outgoing: Outgoing[]): Row[] {
  const rows: Row[] = [];
  let day = 0;
  let previous: ChatMessage | undefined;
  for (const message of messages) {
    const ownDay = dayOf(message.createdAt);
    const isNewDay = ownDay !== day;
    if (isNewDay) rows.push({ kind: 'day', key: `day-${ownDay}`, date: ownDay });
    rows.push({
      kind: 'message',
      key: String(message.messageId),
      message,
      isFirstOfRun: isNewDay || previous?.isOwn !== message.isOwn,
    });
    day = ownDay;
    previous = message;
  }
  return [
    ...rows,
    ...outgoing.map((each) => ({
      kind: 'outgoing' as const,
      key: `outgoing-${each.key}`,
      outgoing: each,
    })),
  ];
}

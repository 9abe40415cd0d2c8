import type { ChatMessage } from './chatMessage';

const isNewer = (message: ChatMessage, than?: ChatMessage) =>
  !than || message.createdAt > than.createdAt;

/** The messages in their order, each once, in its latest form. */
export function mergeMessages(known: ChatMessage[], added: ChatMessage[]): ChatMessage[] {
  if (!added.length) return known;
  if (added.length === 1 && added[0] && isNewer(added[0], known.at(-1)))
    return [...known, ...added];
  const byId = new Map([...known, ...added].map((message) => [message.messageId, message]));
  return [...byId.values()].sort((a, b) => a.createdAt - b.createdAt || a.messageId - b.messageId);
}

/** What an earlier visit left on screen gives way to the newest page and what came after it. */
export function startThread(known: ChatMessage[], page: ChatMessage[]): ChatMessage[] {
  const [oldest] = page;
  return oldest
    ? mergeMessages(
        known.filter((message) => isNewer(message, oldest)),
        page,
      )
    : page;
}

export const replaceMessage = (known: ChatMessage[], changed: ChatMessage) =>
  known.map((message) => (message.messageId === changed.messageId ? changed : message));

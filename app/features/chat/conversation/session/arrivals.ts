import type { Writing } from '../../unsent';
import { type ChatMessage, MESSAGE_TYPE_TEXT } from './chatMessage';

/** What has been recognised already: of two files of one name, the second may still be missing. */
const recognised = new Set<number>();

export function recognise(message: ChatMessage) {
  recognised.add(message.messageId);
  return message;
}

/**
 * What was sent and had no answer may have arrived. Only a message that wasn't there before the first try can
 * be it.
 */
export function findArrived(
  messages: ChatMessage[],
  since: number,
  isIt: (message: ChatMessage) => boolean,
) {
  const found = messages.find(
    (each) => each.createdAt > since && !recognised.has(each.messageId) && isIt(each),
  );
  return found && recognise(found);
}

export const isOwnText = (text: string) => (message: ChatMessage) =>
  message.isOwn && message.type === MESSAGE_TYPE_TEXT && message.content === text;

export const isOwnFile = (name: string) => (message: ChatMessage) =>
  message.isOwn && message.file?.name === name;

/** What is still to be sent of a text that was tried before. */
export function withoutArrived(writing: Writing, messages: ChatMessage[]): Writing {
  const { text, tried } = writing;
  if (!tried || !findArrived(messages, tried.since, isOwnText(tried.text))) return writing;
  const rest = text.slice(tried.text.length);
  // Who has changed it since means something new.
  const isUnchanged = text.startsWith(tried.text) && !/^\S/.test(rest);
  return { text: isUnchanged ? rest.trimStart() : text };
}

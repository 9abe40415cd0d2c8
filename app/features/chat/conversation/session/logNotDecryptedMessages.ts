import { warn } from '@/core/logger';

import { type ChatMessage, MESSAGE_TYPE_TEXT } from './chatMessage';

/** Reports how many texts arrived still enciphered; they show as they came. */
export function logNotDecryptedMessages(messages: ChatMessage[], channelUrl: string) {
  const notDecryptedMessages = messages.filter(
    ({ type, content }) => type === MESSAGE_TYPE_TEXT && content.startsWith('vault:'),
  ).length;
  if (!notDecryptedMessages) return;
  warn({
    message: 'Chat: message was not decrypted',
    track: true,
    data: { notDecryptedMessages, channelUrl },
  });
}

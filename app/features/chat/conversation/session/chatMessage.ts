import type { ServiceMessage, Thumbnail } from '@/platform/chatService.types';

import { parseData } from './parseData';

export const MESSAGE_TYPE_TEXT = 'MESSAGE_TYPE_TEXT';
export const MESSAGE_TYPE_IMAGE = 'MESSAGE_TYPE_IMAGE';
export const MESSAGE_TYPE_FILE = 'MESSAGE_TYPE_FILE';
const MESSAGE_TYPE_UNKNOWN = 'MESSAGE_TYPE_UNKNOWN';

/** The longest edge of the thumbnails that pictures are shown with. */
export const THUMBNAIL_SIZE = 200;

export interface ChatMessage {
  messageId: number;
  /** In ms. */
  createdAt: number;
  /** One of the types above, or that of a card. */
  type: string;
  /** By the practice. */
  isOwn: boolean;
  /** The service hasn't taken it yet. */
  isOnItsWay?: boolean;
  content: string;
  /** What a card shows, as JSON. */
  data: string;
  file?: { url: string; type: string; name: string; thumbnailUrl?: string };
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** What its data says beats the message's own type; without such a type a text is just a text. */
function typeOf({ messageType, customType, data, file }: ServiceMessage): string {
  switch (messageType) {
    case 'user':
      return customType ? textOf(parseData(data)?.type) || customType : MESSAGE_TYPE_TEXT;
    case 'file':
      return file?.thumbnails.length ? MESSAGE_TYPE_IMAGE : MESSAGE_TYPE_FILE;
    case 'admin':
      return textOf(parseData(data)?.type) || customType || 'admin';
    default:
      return MESSAGE_TYPE_UNKNOWN;
  }
}

const isLargeEnough = ({ width, height }: Thumbnail) =>
  width >= THUMBNAIL_SIZE && height >= THUMBNAIL_SIZE;

export function toChatMessage(message: ServiceMessage, userId: string): ChatMessage {
  const { messageId, createdAt, text, data, file } = message;
  const senderId = message.senderId || textOf(parseData(data)?.original_user_id);
  return {
    messageId,
    createdAt,
    type: typeOf(message),
    isOwn: senderId === userId,
    content: file ? '' : text,
    data,
    ...(file && {
      file: {
        url: file.url,
        type: file.type,
        name: file.name,
        thumbnailUrl: (file.thumbnails.find(isLargeEnough) ?? file.thumbnails[0])?.url,
      },
    }),
  };
}

import { isPicture } from '@/platform/attachmentPicker';

import type { Outgoing } from '../../unsent';
import {
  type ChatMessage,
  MESSAGE_TYPE_FILE,
  MESSAGE_TYPE_IMAGE,
  MESSAGE_TYPE_TEXT,
} from '../session/chatMessage';

/** What is being sent shows at once, as it will look when it has arrived. */
export function toMessage({ id, createdAt, text, file }: Outgoing): ChatMessage {
  const hasPicture = file && isPicture(file);
  return {
    messageId: id,
    createdAt,
    type: hasPicture ? MESSAGE_TYPE_IMAGE : file ? MESSAGE_TYPE_FILE : MESSAGE_TYPE_TEXT,
    isOwn: true,
    isOnItsWay: true,
    content: text,
    data: '',
    file: file && {
      url: file.uri,
      type: file.type,
      name: file.name,
      thumbnailUrl: hasPicture ? file.uri : undefined,
    },
  };
}

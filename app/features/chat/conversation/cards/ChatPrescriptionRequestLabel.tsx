/*
 * Marks a prescription request with a fixed translated badge; of the message itself only isOwn is
 * used, to place it.
 */
import { loc } from '@/core/localisation';
import { QvBadge } from '@/design-system/QvBadge';

import { MessageTemplate } from '../messages/MessageTemplate';
import type { ChatMessage } from '../session/chatMessage';

export const ChatPrescriptionRequestLabel = ({ message }: { message: ChatMessage }) => (
  <MessageTemplate isOwn={message.isOwn}>
    <QvBadge color="turquoise">{loc.t('prescription_request_chat_message_sent_title')}</QvBadge>
  </MessageTemplate>
);

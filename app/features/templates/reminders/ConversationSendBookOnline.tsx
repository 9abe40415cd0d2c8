/*
 * Previews and sends the invitation to book, with text, sending and editing all taken from
 * `useQuickReminder`.
 */
import type { QuickReminder } from '@/navigation/screens/messages';

import { MessagesPreview } from '../preview/MessagesPreview';
import { BaseSendQuickReminder } from './BaseSendQuickReminder';
import { useQuickReminder } from './useQuickReminder';

/** Invites the patient to book the next visit online. */
export function ConversationSendBookOnline({ patientId }: QuickReminder) {
  // No visit exists yet, so the reminder is addressed by `patientId` and the card keeps its
  // standard texts.
  const { previewText, isSending, send, edit } = useQuickReminder('REQUEST_BOOKING', patientId);
  return (
    <BaseSendQuickReminder isSending={isSending} onSend={() => send({ patientId })} onEdit={edit}>
      <MessagesPreview isReal type="REQUEST_BOOKING" text={previewText} />
    </BaseSendQuickReminder>
  );
}

import { openScreenWithPush } from '@/navigation';
import {
  CONVERSATION_SEND_APPOINTMENT_CONFIRMATION,
  CONVERSATION_SEND_BOOK_ONLINE,
  type QuickReminder,
} from '@/navigation/screens/messages';

/** Shows what is about to be sent. Tells whether the reminder is of a kind that is sent so. */
export function openQuickReminder(reminder: QuickReminder) {
  switch (reminder.previewType) {
    case 'REQUEST_BOOKING':
      openScreenWithPush(CONVERSATION_SEND_BOOK_ONLINE, reminder);
      return true;
    case 'CONFIRM_ATTENDANCE':
      openScreenWithPush(CONVERSATION_SEND_APPOINTMENT_CONFIRMATION, reminder);
      return true;
    default:
      return false;
  }
}

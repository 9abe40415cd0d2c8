import { useOnMount } from '@/core/effects';
import { openScreenWithPush } from '@/navigation';
import {
  CONVERSATION_SEND_APPOINTMENT_CONFIRMATION,
  CONVERSATION_SEND_BOOK_ONLINE,
  type QuickReminder,
} from '@/navigation/screens/messages';

/** Opens the reminder that the conversation was opened for. */
export const useQuickReminder = (reminder?: QuickReminder) =>
  useOnMount(() => {
    if (reminder?.previewType === 'REQUEST_BOOKING') {
      openScreenWithPush(CONVERSATION_SEND_BOOK_ONLINE, reminder);
    } else if (reminder?.previewType === 'CONFIRM_ATTENDANCE') {
      openScreenWithPush(CONVERSATION_SEND_APPOINTMENT_CONFIRMATION, reminder);
    }
  });

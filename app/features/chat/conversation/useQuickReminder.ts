import { useOnChange } from '@/core/effects';
import { openQuickReminder } from '@/features/templates/shared/openQuickReminder';
import type { QuickReminder } from '@/navigation/screens/messages';

/** Opens the reminder that the conversation was opened for, or came back to the front for. */
export const useQuickReminder = (reminder?: QuickReminder) =>
  useOnChange(reminder, () => {
    if (reminder) openQuickReminder(reminder);
  });

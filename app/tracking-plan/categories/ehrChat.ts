/*
 * Declares the actions of the record's chat tab, covering templates, quick replies, reminders and
 * moving or resolving a chat. All are bare event names.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'EHR_chat',
  description: "The chat tab of the patient's medical record.",
  actions: {
    clickOnTemplate: 'click_on_template',
    markChatAsResolved: 'mark_chat_as_resolved',
    moveChatToInbox: 'move_chat_to_inbox',
    openMoreTemplates: 'open_more_templates',
    openEditQuickRepliesModal: 'open_edit_quick_replies_modal',
    clickOnReminderTemplate: 'click_on_reminder_template',
    openReminders: 'open_reminders',
  },
} satisfies TrackingCategoryDefinition;

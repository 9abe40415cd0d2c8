import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'QUICK_REPLIES',
  description: 'The quick-reply settings of the chat.',
  actions: {
    toggleRequestVisitConfirmation: 'toggle_request_visit_confirmation',
    toggleSuggestNewVisitsDates: 'toggle_suggest_new_visits_dates',
    toggleSendTips: 'toggle_send_tips',
    toggleFollowUpSummary: 'toggle_follow_up_summary',
    clickButtonAddClickReply: 'click_button_add_click_reply',
    clickButtonSaveClickReply: 'click_button_save_click_reply',
    clickEditCustomQuickReply: 'click_edit_custom_quick_reply',
    clickDeleteCustomQuickReply: 'click_delete_custom_quick_reply',
  },
} satisfies TrackingCategoryDefinition;

/*
 * Names the tracked filter choices and the reminder click on a result list; two filters have
 * actions of their own.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'ENTITY_LIST_RESULTS',
  description: 'What a patient does on a list of doctor and clinic results.',
  actions: {
    applyFilterMyInsurance: 'apply_filter_my_insurance',
    applyFilterOnlineConsultation: 'apply_filter_online_consultation',
    applyCustomFilters: 'apply_custom_filters',
    clickSetReminderCTA: 'click_set_reminder_cta',
  },
} satisfies TrackingCategoryDefinition;

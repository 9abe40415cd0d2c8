/*
 * Names one tracked action for each footer item that can be tapped.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Keys end in either Button or Tab, and the ending counts: clickChatButton and clickChatTab give
 * two different strings.
 */
export default {
  name: 'APP_FOOTER',
  description: "Taps on the footer of the platform's mobile apps.",
  actions: {
    clickAgendaButton: 'click_agenda_button',
    clickCalendarButton: 'click_calendar_button',
    clickPatientsButton: 'click_patients_button',
    clickNotificationsButton: 'click_notifications_button',
    clickAccountButton: 'click_account_button',
    clickFindTab: 'click_find_tab',
    clickVisitsTab: 'click_visits_tab',
    clickChatTab: 'click_chat_tab',
    clickProfileTab: 'click_profile_tab',
    clickChatButton: 'click_chat_button',
  },
} satisfies TrackingCategoryDefinition;

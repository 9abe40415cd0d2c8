import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'APP_FOOTER',
  description: "The footer of the doctors' app.",
  actions: {
    clickPatientsButton: { name: 'click_patients_button', tools },
    clickNotificationsButton: { name: 'click_notifications_button', tools },
    clickAccountButton: { name: 'click_account_button', tools },
    clickMessagesButton: { name: 'click_messages_button', tools },
    calendarAgenda: { name: 'calendar_agenda', tools },
    calendarAllEvents: { name: 'calendar_all_events', tools },
    calendarWeek: { name: 'calendar_week', tools },
    calendarOneDay: { name: 'calendar_one_day', tools },
    calendarThreeDays: { name: 'calendar_three_days', tools },
    clickProfileTab: { name: 'click_profile_tab', tools },
    clickFilesTab: { name: 'click_files_tab', tools },
  },
} satisfies TrackingCategoryDefinition;

import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'APPOINTMENT_FORM',
  description: 'The appointment form, used both to create and to edit appointments.',
  actions: {
    changeSchedule: { name: 'change_schedule', tools },
    changeCheckIn: { name: 'change_checkin', tools },
    changeDay: { name: 'change_day', tools },
    changeDuration: { name: 'change_duration', tools },
    changeHour: { name: 'change_hour', tools: { mp: true, ga: true, hs: false } },
    changeNotifAdvance: { name: 'change_notif_advance', tools },
    changeNotifDetail: { name: 'change_notif_detail', tools },
    changeNotifReminder: { name: 'change_notif_reminder', tools },
    changeService: { name: 'change_service', tools },
    clickNewPatient: { name: 'click_new_patient', tools },
    confirmManually: { name: 'confirm_manually', tools },
    toggleRecurrency: { name: 'toggle_recurrency', tools },
  },
} satisfies TrackingCategoryDefinition;

import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'REMINDERS',
  description: 'Reminders to visit a specialist on the patient side.',
  actions: {
    selectSpecialization: 'select_specialization',
    selectTime: 'select_time',
    setReminder: 'set_reminder',
    modalAppear: 'modal_appear',
    configurationModalAppear: 'configuration_modal_appear',
  },
} satisfies TrackingCategoryDefinition;

import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'REMINDERS_MODAL',
  description: 'Two entries of the reminders dialog.',
  actions: {
    searchSpecialization: 'search_specialization',
    savedDoctors: 'saved_doctors',
  },
} satisfies TrackingCategoryDefinition;

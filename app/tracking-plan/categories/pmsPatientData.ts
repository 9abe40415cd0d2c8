import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PMS_PATIENT_DATA',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

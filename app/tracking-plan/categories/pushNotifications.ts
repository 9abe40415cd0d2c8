import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PUSH_NOTIFICATIONS',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

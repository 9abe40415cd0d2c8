import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'ADMIN_CONSENT',
  description: "An administrator's consent being given or withdrawn.",
  actions: {
    granted: 'granted',
    withdrawn: 'withdrawn',
  },
} satisfies TrackingCategoryDefinition;

import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'BIOMETRY',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

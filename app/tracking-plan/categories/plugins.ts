import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PLUGINS',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

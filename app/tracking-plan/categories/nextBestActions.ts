/*
 * Declares one tracked action, 'open', for the category NEXT_BEST_ACTIONS.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'NEXT_BEST_ACTIONS',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

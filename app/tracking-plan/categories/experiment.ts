/*
 * Declares one tracked action, 'open', for the category EXPERIMENT.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'EXPERIMENT',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares one tracked action, 'open', for the category NAVIGATION.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'NAVIGATION',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

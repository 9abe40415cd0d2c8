/*
 * Declares one tracked action, 'open', for the category HELP_CENTER_TOUCHPOINT.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'HELP_CENTER_TOUCHPOINT',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

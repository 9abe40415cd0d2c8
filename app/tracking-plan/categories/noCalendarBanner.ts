/*
 * Declares one tracked action, 'open', for the category NO_CALENDAR_BANNER.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'NO_CALENDAR_BANNER',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

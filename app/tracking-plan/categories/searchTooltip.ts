/*
 * Declares the tracking category SEARCH_TOOLTIP with a single action, open, written as a bare
 * event name.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'SEARCH_TOOLTIP',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares a category whose single action, open, reports no further detail.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'UPDATES',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

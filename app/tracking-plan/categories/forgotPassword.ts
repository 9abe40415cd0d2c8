/*
 * Declares one tracked action, 'open', for the category FORGOT_PASSWORD.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'FORGOT_PASSWORD',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares one tracked action, 'open', for the category GDPR_SETTINGS.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'GDPR_SETTINGS',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

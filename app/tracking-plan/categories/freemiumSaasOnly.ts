/*
 * Declares one tracked action, 'open', for the category FREEMIUM_SAAS_ONLY.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'FREEMIUM_SAAS_ONLY',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

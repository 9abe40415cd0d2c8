/*
 * Declares a category whose one action, open, is a bare name with nothing attached.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'SHARE_PROFILE',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

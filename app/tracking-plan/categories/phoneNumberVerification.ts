/*
 * Declares a single open event with no properties or tool flags.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PHONE_NUMBER_VERIFICATION',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares a single property-free event, open, under its own category name.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'VIDEO_CONSULTATION_TEST_CALL',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

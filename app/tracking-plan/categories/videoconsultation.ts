/*
 * Declares a single property-free event, open, for this category.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'VIDEOCONSULTATION',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

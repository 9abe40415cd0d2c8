/*
 * Declares one bare open event, kept apart by category name.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'VIDEOCONSULTATION_PATIENT',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

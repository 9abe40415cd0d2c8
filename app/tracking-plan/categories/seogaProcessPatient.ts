/*
 * Declares the tracking category SEOGA_PROCESS_PATIENT with a single action, open, written as a
 * bare event name.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'SEOGA_PROCESS_PATIENT',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

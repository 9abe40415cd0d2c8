/*
 * Declares a single open event, as a bare string without properties.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PATIENTS_IMPORT',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

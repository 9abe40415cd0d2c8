/*
 * Declares a category with only an open action, in the short form without properties.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'TELEMETRY',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

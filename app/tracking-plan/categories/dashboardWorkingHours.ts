/*
 * Declares one open action for the dashboard's working hours.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'DASHBOARD_WORKING_HOURS',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

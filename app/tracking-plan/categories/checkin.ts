/*
 * Declares a single tracking action, the opening of the check-in report.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'CHECK_IN',
  description: 'The opening of the check-in report.',
  actions: {
    reportOpened: 'report_opened',
  },
} satisfies TrackingCategoryDefinition;

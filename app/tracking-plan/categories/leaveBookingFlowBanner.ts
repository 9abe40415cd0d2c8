/*
 * Names the two tracked answers to the banner: closing it or continuing.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'LEAVE_BOOKING_FLOW_BANNER',
  description: 'The banner shown to a patient who leaves the booking flow.',
  actions: {
    close: 'close',
    continue: 'continue',
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares a single event whose three string properties list no permitted values and which sets no
 * tool flags of its own.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'OPEN_VISIT_DETAILS',
  description:
    "The opening of a visit's details page, with the visit type, the booking type and the online type.",
  actions: {
    openVisitDetails: {
      name: 'open_visit_details',
      properties: {
        visit_type: { type: 'string' },
        booking_type: { type: 'string' },
        online_type: { type: 'string' },
      },
    },
  },
} satisfies TrackingCategoryDefinition;

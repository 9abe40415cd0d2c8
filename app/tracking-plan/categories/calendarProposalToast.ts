/*
 * Declares three property-free events for the calendar's proposal toast; create_booking_start also
 * exists in other categories, so the category name distinguishes it.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true };

export default {
  name: 'CALENDAR_PROPOSAL_TOAST',
  description: 'The proposal toast of the calendar.',
  actions: {
    createBookingStart: { name: 'create_booking_start', tools },
    closeModal: { name: 'close_modal', tools },
    openProposalModal: { name: 'open_proposal_modal', tools },
  },
} satisfies TrackingCategoryDefinition;

import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true };

export default {
  name: 'REBOOKING_MODAL',
  description: 'The rebooking modal of the practice-management application.',
  actions: {
    createBookingStart: { name: 'create_booking_start', tools },
    closeModal: { name: 'close_modal', tools },
    openProposalModal: { name: 'open_proposal_modal', tools },
  },
} satisfies TrackingCategoryDefinition;

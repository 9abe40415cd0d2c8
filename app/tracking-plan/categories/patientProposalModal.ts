/*
 * Declares the modal's five events: creating, changing and deleting a reminder, closing, and
 * sending the message. None has properties, so the patient isn't identified in them.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true };

export default {
  name: 'PATIENT_PROPOSAL_MODAL',
  description: 'The proposal modal opened for one patient.',
  actions: {
    createReminder: { name: 'create_reminder', tools },
    updateReminder: { name: 'update_reminder', tools },
    deleteReminder: { name: 'delete_reminder', tools },
    closeModal: { name: 'close_modal', tools },
    sendProposalMessage: { name: 'send_proposal_message', tools },
  },
} satisfies TrackingCategoryDefinition;

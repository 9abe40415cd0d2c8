import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true };

export default {
  name: 'PROPOSAL_MODAL',
  description: 'The proposal modal.',
  actions: {
    createReminder: { name: 'create_reminder', tools },
    closeModal: { name: 'close_modal', tools },
  },
} satisfies TrackingCategoryDefinition;

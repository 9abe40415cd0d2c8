import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true, ga: true };

export default {
  name: 'BLOCK',
  description: 'Blocks of time in the calendar.',
  actions: {
    saveBlock: { name: 'save_block', tools },
    deleteBlock: { name: 'delete_block', tools },
  },
} satisfies TrackingCategoryDefinition;

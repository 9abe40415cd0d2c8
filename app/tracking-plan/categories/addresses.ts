import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true, ga: true, hs: false };

export default {
  name: 'ADDRESSES',
  description: 'The address settings.',
  actions: {
    addNew: { name: 'add_new', tools },
    save: { name: 'save', tools },
  },
} satisfies TrackingCategoryDefinition;

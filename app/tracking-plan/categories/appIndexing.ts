import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'APP_INDEXING',
  description: 'A patient opening the app from an indexed link.',
  actions: {
    openApp: {
      name: 'open_app',
      properties: {
        source: { type: 'string', description: 'the link that was followed' },
        isFallback: {
          type: 'boolean',
          description: 'whether the link fell back to the web instead of the app',
        },
      },
    },
  },
} satisfies TrackingCategoryDefinition;

import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'QNA',
  description: "The marketplace's question-and-answer pages.",
  actions: {
    exploreContent: {
      name: 'explore_content',
      properties: {
        sub_action: { type: 'string', values: ['view'] },
        object_type: { type: 'string', values: ['instagram_widget', 'instagram'] },
        interface_element: { type: 'string', values: ['instagram_widget'] },
        entity_type: { type: 'string', values: ['doctor'] },
        entity_id: { type: 'number', description: 'the id of the doctor asked' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
  },
} satisfies TrackingCategoryDefinition;

import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PREVIEW_FILES',
  description:
    "A patient's preview of a file in the patient app, by where the preview was opened and the kind of file.",
  actions: {
    exploreContent: {
      name: 'explore_content',
      properties: {
        origin: { type: 'string', values: ['files_tab', 'chat', 'checkin'] },
        object_type: { type: 'string', values: ['image', 'pdf'] },
        entity_id: { type: 'number', description: "the patient's id" },
      },
      tools: { mp: false, ga: true, hs: false },
    },
  },
} satisfies TrackingCategoryDefinition;

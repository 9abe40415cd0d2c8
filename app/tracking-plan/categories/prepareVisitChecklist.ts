import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'PREPARE_VISIT_CHECKLIST',
  description: 'The checklist dialog on the landing page that a visit reminder opens.',
  actions: {
    click: {
      name: 'click',
      properties: {
        interface_element: { type: 'string', values: ['close', 'checklist_item'] },
        interface_section: {
          type: 'string',
          values: ['insurance', 'payment', 'medical_history', 'medical_files', 'location', 'chat'],
          description: 'the kind of checklist item',
        },
        origin: { type: 'string', values: ['reminder'] },
      },
      tools,
    },
    enterStep: {
      name: 'enter_step',
      properties: {
        object_type: { type: 'string', values: ['checklist_step'] },
        origin: { type: 'string', values: ['reminder'] },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

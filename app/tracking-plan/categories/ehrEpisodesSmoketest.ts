/*
 * Declares one event for every choice in the sharing dialog, with the choice itself held in the
 * properties. Pressing print, for example, fits sub_action click with interface_element
 * print_button, while object_type and interface_section each allow a single value.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'EHR_EPISODES_smoketest',
  description: 'A trial of the sharing dialog offered when an episode is saved.',
  actions: {
    selectOption: {
      name: 'select_option',
      properties: {
        sub_action: { type: 'string', values: ['click', 'close'] },
        object_type: { type: 'string', values: ['save_episode'] },
        interface_section: { type: 'string', values: ['sharing_modal'] },
        interface_element: {
          type: 'string',
          values: ['send_via_chat', 'print_button', 'close_button'],
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number', description: 'ids, stored as one text' },
      },
      tools: { mp: true, ga: true, hs: false },
    },
  },
} satisfies TrackingCategoryDefinition;

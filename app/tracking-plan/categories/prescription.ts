import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: true, ga: true, hs: false };

export default {
  name: 'PRESCRIPTION',
  description:
    'The modals that offer a doctor or clinic to share a prescription with the patient through the chat, one at a time or automatically.',
  actions: {
    selectOption: {
      name: 'select_option',
      properties: {
        sub_action: { type: 'string', values: ['click', 'close', 'turn_on', 'turn_off'] },
        interface_section: {
          type: 'string',
          values: ['sharing_modal', 'auto_share_modal', 'auto_share_modal_retry', 'settings'],
        },
        interface_element: {
          type: 'string',
          values: [
            'send_via_chat',
            'back',
            'close_button',
            'settings_button',
            'later_button',
            'start_sharing',
            'do_not_show_again',
          ],
        },
        object_type: {
          type: 'string',
          values: ['other_time', 'last_time'],
          description: 'whether this showing of the modal is the last one',
        },
        entity_type: { type: 'string', values: ['doctor', 'clinic'] },
        entity_id: { type: 'number' },
        patient_id: { type: 'number' },
      },
      tools,
    },
    viewBanner: {
      name: 'view_banner',
      properties: {
        interface_section: { type: 'string', values: ['sharing_modal'] },
        entity_type: { type: 'string', values: ['doctor'] },
        entity_id: { type: 'number' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

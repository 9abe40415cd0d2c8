/*
 * Declares the events for sharing the booking link. A user picks an option through
 * select_link_type, and the events for instructions and for copying the link then say which
 * network was concerned. Those two accept only the three networks, while the first also takes
 * choices such as 'generate_widget' or 'learn_more'.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

/**
 * In schedule_config, object_value holds 'display' or 'click' rather than an option, so read it
 * together with the event name.
 */
export default {
  name: 'WIDGET_ONLINE_BOOKING',
  description: "The widget's online-booking page.",
  actions: {
    scheduleConfig: {
      name: 'schedule_config',
      properties: {
        object_value: { type: 'string', values: ['display', 'click'] },
      },
      tools,
    },
    selectLinkType: {
      name: 'select_link_type',
      properties: {
        object_value: {
          type: 'string',
          values: [
            'whatsapp',
            'instagram',
            'facebook',
            'link',
            'generate_widget',
            'configure_agenda',
            'learn_more',
          ],
          description: 'the option chosen',
        },
      },
      tools,
    },
    instructions: {
      name: 'instructions',
      properties: {
        object_value: {
          type: 'string',
          values: ['whatsapp', 'instagram', 'facebook'],
          description: 'the network concerned',
        },
      },
      tools,
    },
    copyLink: {
      name: 'copy_link',
      properties: {
        object_value: {
          type: 'string',
          values: ['whatsapp', 'instagram', 'facebook'],
          description: 'the network concerned',
        },
      },
      tools,
    },
    toEcommerce: { name: 'to_ecommerce', tools },
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares the events of the home page, where a single event name covers several targets and
 * object_type says which one was used. Showing help for online booking, for example, is
 * help_toggle with object_type 'online_booking' and object_value 'show'; hiding it changes only
 * object_value.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

/**
 * Closing the first-steps modal is recorded by the same event as its links, with 'close_button',
 * so leave that value out when counting links followed.
 */
export default {
  name: 'WIDGET',
  description: "The widget's home page.",
  actions: {
    selectFeature: {
      name: 'select_feature',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'statistics',
            'profile',
            'opinions',
            'online_booking',
            'notifications',
            'campaigns',
            'chat',
            'request_change',
          ],
          description: 'the feature chosen',
        },
      },
      tools,
    },
    helpToggle: {
      name: 'help_toggle',
      properties: {
        object_type: { type: 'string', values: ['online_booking', 'notifications'] },
        object_value: { type: 'string', values: ['show', 'hide'] },
      },
      tools,
    },
    modalFirstSteps: {
      name: 'modal_first_steps',
      properties: {
        object_type: {
          type: 'string',
          values: ['edit_agenda', 'edit_profile', 'edit_notifications', 'close_button'],
          description: 'the link chosen in the modal',
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

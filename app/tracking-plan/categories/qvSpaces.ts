import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'QV_SPACES',
  description: "Navigation through the platform's widget and its space bar.",
  actions: {
    virtualPageview: {
      name: 'virtual_pageview',
      properties: {
        page_location: { type: 'string', description: "the page's full address" },
      },
      tools,
    },
    view: {
      name: 'view',
      properties: {
        interface_section: { type: 'string', values: ['spacebar'] },
      },
      tools,
    },
    show: {
      name: 'show',
      properties: {
        interface_section: { type: 'string', values: ['spacebar'] },
      },
      tools,
    },
    hide: {
      name: 'hide',
      properties: {
        interface_section: { type: 'string', values: ['spacebar'] },
      },
      tools,
    },
    navigate: {
      name: 'navigate',
      properties: {
        interface_section: { type: 'string', values: ['spacebar'] },
        object_type: { type: 'string' },
      },
      tools,
    },
    selectWidgetFeature: {
      name: 'select_widget_feature',
      properties: {
        object_type: { type: 'string', description: 'what was clicked' },
        object_value: { type: 'string', description: 'the feature reached' },
      },
      tools,
    },
    widgetOnlineBooking: {
      name: 'widget_online_booking',
      properties: {
        object_type: { type: 'string', description: 'the action taken on the online-booking page' },
        object_value: {
          type: 'string',
          description: 'the channel through which the booking page is shared',
        },
      },
      tools,
    },
    widgetNotifications: {
      name: 'widget_notifications',
      properties: {
        object_type: { type: 'string', description: 'what is done with the notifications' },
        object_value: { type: 'string', description: 'the kind of notification' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

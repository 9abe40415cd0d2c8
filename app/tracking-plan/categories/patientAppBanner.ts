/*
 * Declares three events, view, click and close, that use the same six banner kinds in object_type.
 * The kind is a property rather than part of the event name, so views, clicks and closes can be
 * compared per kind.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

/**
 * The six kinds are written out in each action, so a new banner has to be added to all three lists
 * to stay comparable. 'gtm-pageType' needs its quotes because a hyphen can't stand in a bare key,
 * and only view_banner declares it.
 */
export default {
  name: 'PATIENT_APP_BANNER',
  description:
    'The marketplace banners that invite patients to download the patient app, per kind of banner.',
  actions: {
    viewBanner: {
      name: 'view_banner',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'full_page_banner',
            'bottom_banner',
            'send_message_pop_up_banner',
            'chat_bottom_banner',
            'chat_pop_up_banner',
            'card_with_columns',
          ],
        },
        'gtm-pageType': {
          type: 'string',
          description: 'the page type that the web page reports to its tag manager',
        },
      },
      tools,
    },
    click: {
      name: 'click',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'full_page_banner',
            'bottom_banner',
            'send_message_pop_up_banner',
            'chat_bottom_banner',
            'chat_pop_up_banner',
            'card_with_columns',
          ],
        },
        interface_element: { type: 'string', values: ['download_the_app'] },
      },
      tools,
    },
    close: {
      name: 'close',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'full_page_banner',
            'bottom_banner',
            'send_message_pop_up_banner',
            'chat_bottom_banner',
            'chat_pop_up_banner',
            'card_with_columns',
          ],
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

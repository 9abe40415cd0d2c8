/*
 * Declares one click event in which object_type tells the banner and interface_element the target,
 * so two banners and two targets give four combinations under one name.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PATIENT_CHAT',
  description:
    "The patient's clicks on the two banners of the marketplace chat that lead to reading the messages on the web or to booking a visit.",
  actions: {
    click: {
      name: 'click',
      properties: {
        object_type: { type: 'string', values: ['chat_bottom_banner', 'chat_pop_up_banner'] },
        interface_element: { type: 'string', values: ['read_messages_web', 'book_visit'] },
      },
      tools: { mp: false, ga: true, hs: false },
    },
  },
} satisfies TrackingCategoryDefinition;

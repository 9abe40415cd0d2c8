/*
 * Declares two events, one for choosing a notification type and one for updating it, so choices
 * can be compared with completed updates for the same type.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

/**
 * The five types are written out in both actions; a new type has to be added to each list, or the
 * two events stop covering the same set.
 */
export default {
  name: 'WIDGET_NOTIFICATIONS',
  description: "The widget's notification settings.",
  actions: {
    selectType: {
      name: 'select_type',
      properties: {
        object_value: {
          type: 'string',
          values: [
            'appointment_reminder',
            'opinion',
            'booking_confirmation',
            'next_book_online',
            'confirm_attendance',
          ],
          description: 'the notification type',
        },
      },
      tools,
    },
    notiUpdated: {
      name: 'noti_updated',
      properties: {
        object_value: {
          type: 'string',
          values: [
            'appointment_reminder',
            'opinion',
            'booking_confirmation',
            'next_book_online',
            'confirm_attendance',
          ],
          description: 'the notification type',
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

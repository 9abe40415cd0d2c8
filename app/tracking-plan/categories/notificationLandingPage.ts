/*
 * Describes two events of the landing page: enterStep for the screen reached and click for the
 * button pressed, both with the message that brought the patient there.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by both events, so they can't differ in their tools unless one gets its own object.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * Keep the two origin lists equal, so that steps and clicks can be compared by message. Button
 * 'modify_cancel' and step 'modify_cancel_step' are different values.
 */
export default {
  name: 'NOTIFICATION_LANDING_PAGE',
  description:
    'The web page that a patient reaches from a visit reminder or a booking confirmation.',
  actions: {
    enterStep: {
      name: 'enter_step',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'confirm_attendance_step',
            'prepare_visit_step',
            'error_screen',
            'modify_cancel_step',
            'visit_canceled_step',
            'visit_rescheduled_step',
            'past_visit_step',
            'link_expired',
          ],
          description: 'the step',
        },
        origin: {
          type: 'string',
          values: ['reminder', 'booking_confirmation'],
          description: 'the message from which the patient came',
        },
      },
      tools,
    },
    click: {
      name: 'click',
      properties: {
        interface_element: {
          type: 'string',
          values: ['confirm_attendance', 'modify_cancel', 'prepare_visit', 'book_another_visit'],
          description: 'the button',
        },
        origin: { type: 'string', values: ['reminder', 'booking_confirmation'] },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares the events of the web sync flow: clicks, entry into a step, and the finish. Steps share
 * one action and are told apart by object_type, and the result is likewise a property of a single
 * finishing event.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * Shared by the three actions, so they are switched on or off together.
 */
const tools = { mp: false, ga: true, hs: false };

/**
 * A failed run ends with finish_flow and sub_action 'sync_fail', so counting finish_flow alone
 * would mix failures with successes. The finishing event declares no origin, unlike click and
 * enter_step; a breakdown of results by origin has to take it from those earlier events.
 */
export default {
  name: 'SYNC_WEB_FLOW',
  description:
    "The web flow, opened from a reminder, that adds the bookings a practice entered for a patient to the patient's account in the app.",
  actions: {
    click: {
      name: 'click',
      properties: {
        interface_element: {
          type: 'string',
          values: ['sync_visits', 'maybe_later', 'add_visits_to_app', 'resend_verification_code'],
        },
        origin: { type: 'string', values: ['reminder'] },
      },
      tools,
    },
    enterStep: {
      name: 'enter_step',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'personal_info_step',
            'verify_phone_step',
            'success_step',
            'sync_banner_step',
            'consent_step',
          ],
          description: 'the step entered',
        },
        origin: { type: 'string', values: ['reminder'] },
      },
      tools,
    },
    finishFlow: {
      name: 'finish_flow',
      properties: {
        sub_action: { type: 'string', values: ['sync_success', 'sync_fail'] },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

/*
 * Describes the tracked events of the finance section. Apart from navigate, they follow one
 * activation flow: enterFlow, then enterStep for its steps, then finishFlow, tied together by
 * user_id and the same object_type.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * All four actions share this object, so a change here applies to the whole category.
 */
const tools = { ga: true };

/**
 * The three flow actions must keep the same object_type text, or their events no longer group into
 * one flow. Descriptions stand at a property's first use and also hold for its later ones.
 */
export default {
  name: 'FINANCE_PANEL',
  description: "The doctors' finance section of the practice-management application.",
  actions: {
    navigate: {
      name: 'navigate',
      properties: {
        user_id: {
          type: 'string',
          values: ['[user_id]'],
          description: "the user's platform-wide id",
        },
        interface_element: {
          type: 'string',
          values: ['go_to_the_onboarding_form', 'go_to_the_landing_page'],
        },
      },
      tools,
    },
    enterFlow: {
      name: 'enter_flow',
      properties: {
        user_id: { type: 'string', values: ['[user_id]'] },
        object_type: {
          type: 'string',
          values: ['VA zododoro activation for doctors'],
          description: 'which flow',
        },
      },
      tools,
    },
    enterStep: {
      name: 'enter_step',
      properties: {
        user_id: { type: 'string', values: ['[user_id]'] },
        object_type: { type: 'string', values: ['VA zododoro activation for doctors'] },
        object_sub_type: {
          type: 'string',
          values: [
            'Activate lower rate',
            'Activate Payments',
            'I confirm the data',
            'Save personal data',
            'Verify your bank account',
          ],
          description: 'the step entered, or the button that led to it',
        },
      },
      tools,
    },
    finishFlow: {
      name: 'finish_flow',
      properties: {
        user_id: { type: 'string', values: ['[user_id]'] },
        object_type: { type: 'string', values: ['VA zododoro activation for doctors'] },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares the three steps of an in-app offer, landing visit, start of activation and sent
 * request, each with a numeric doctor_id by which one doctor's steps can be matched. The request
 * adds a motivation as open text, since no values are listed for it.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

export default {
  name: 'PALLINOR_TO_KELVORA',
  description: "The offer, inside the Pallinor web application, to take up Kelvora's products.",
  actions: {
    visitLanding: {
      name: 'visit_landing',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    activationStart: {
      name: 'activation_start',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    sendRequest: {
      name: 'send_request',
      properties: {
        doctor_id: { type: 'number' },
        activation_motivation: {
          type: 'string',
          description: 'the main reason given for the request',
        },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

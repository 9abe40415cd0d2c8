/*
 * Declares the events of a patient's request made from a chat, from the start through the choice
 * of type and the completed form to sending and display. The properties grow up to the sending
 * step: request_type joins at the selection and file_uploaded at the completed form. source is in
 * every event, so the two chats can be told apart at each step.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

/**
 * display_request_in_chat carries source alone, without the doctor_profile_id that the other four
 * have, so its own properties don't tie it to a doctor.
 */
export default {
  name: 'PATIENT_REQUEST',
  description: 'A shorter set of the events of requests, under the same category name.',
  actions: {
    startRequest: {
      name: 'start_request',
      properties: {
        source: {
          type: 'string',
          values: ['marketplace-chat', 'patient-mobile-chat'],
          description: 'where the flow starts',
        },
        doctor_profile_id: { type: 'number' },
      },
      tools,
    },
    selectRequestType: {
      name: 'select_request_type',
      properties: {
        source: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        doctor_profile_id: { type: 'number' },
        request_type: { type: 'string', values: ['recurrent_prescription', 'other'] },
      },
      tools,
    },
    formCompleted: {
      name: 'form_completed',
      properties: {
        source: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        request_type: { type: 'string', values: ['recurrent_prescription', 'other'] },
        file_uploaded: { type: 'boolean' },
        doctor_profile_id: { type: 'number' },
      },
      tools,
    },
    displayRequestInChat: {
      name: 'display_request_in_chat',
      properties: {
        source: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
      },
      tools,
    },
    sendRequest: {
      name: 'send_request',
      properties: {
        source: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        request_type: { type: 'string', values: ['recurrent_prescription', 'other'] },
        file_uploaded: { type: 'boolean' },
        doctor_profile_id: { type: 'number' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

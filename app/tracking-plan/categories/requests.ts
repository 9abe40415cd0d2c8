import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

export default {
  name: 'PATIENT_REQUEST',
  description:
    'The funnel in which a patient, or a call-centre agent or a caregiver acting for one, sends a doctor a request through the chat.',
  actions: {
    startRequest: {
      name: 'start_request',
      properties: {
        origin: {
          type: 'string',
          values: ['marketplace-chat', 'patient-mobile-chat', 'reply-blocked-chat-banner'],
        },
        entity_id: { type: 'number', description: "the doctor's profile id on the marketplace" },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
      },
      tools,
    },
    finishAbsenceStep: {
      name: 'finish_absence_step',
      properties: {
        origin: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        entity_id: { type: 'number' },
        object_sub_type: {
          type: 'string',
          values: ['cancel', 'continue'],
          description: 'the option chosen on the away notice',
        },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
      },
      tools,
    },
    selectRequestType: {
      name: 'select_request_type',
      properties: {
        origin: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        entity_id: { type: 'number' },
        object_sub_type: {
          type: 'string',
          values: [
            'new_prescription',
            'recurrent_prescription',
            'certificate',
            'referrals',
            'test_results',
            'other',
            'chat',
          ],
          description: 'the request type',
        },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
      },
      tools,
    },
    ifPatientStep: {
      name: 'if_patient_step',
      properties: {
        entity_id: { type: 'number' },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
        user_id: { type: 'number', description: "the sender's patient profile id" },
      },
      tools: { mp: false, ga: true, hs: false },
    },
    ifPatient: {
      name: 'if_patient',
      properties: {
        object_value: { type: 'boolean', description: 'whether the sender answered yes' },
        entity_id: { type: 'number' },
        object_sub_type: {
          type: 'string',
          values: [
            'new_prescription',
            'recurrent_prescription',
            'certificate',
            'referrals',
            'test_results',
            'other',
            'chat',
          ],
        },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
        user_id: { type: 'number' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
    changePatient: {
      name: 'change_patient',
      properties: {
        object_type: {
          type: 'string',
          values: [
            'change_patient',
            'patient_selected',
            'new_patient_selected',
            'new_patient_created',
          ],
          description: 'the step taken',
        },
        entity_id: { type: 'number' },
        object_sub_type: {
          type: 'string',
          values: [
            'new_prescription',
            'recurrent_prescription',
            'certificate',
            'referrals',
            'test_results',
            'other',
            'chat',
          ],
        },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
        user_id: { type: 'number' },
      },
      tools: { mp: false, ga: true, hs: false },
    },
    formCompleted: {
      name: 'form_completed',
      properties: {
        origin: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        object_sub_type: {
          type: 'string',
          values: [
            'new_prescription',
            'recurrent_prescription',
            'certificate',
            'referrals',
            'test_results',
            'other',
          ],
        },
        sub_action: {
          type: 'string',
          values: ['file_attachment'],
          description: 'set when a file goes with the request',
        },
        entity_id: { type: 'number' },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
      },
      tools,
    },
    attachFileClicked: {
      name: 'attach_file_clicked',
      properties: {
        origin: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        entity_id: { type: 'number' },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
      },
      tools,
    },
    displayRequestInChat: {
      name: 'display_request_in_chat',
      properties: {
        origin: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        entity_id: { type: 'number' },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
      },
      tools,
    },
    verifyDetails: {
      name: 'verify_details',
      properties: {
        object_type: {
          type: 'string',
          values: ['verification_prompted', 'verification_confirmed'],
          description: 'the verification step',
        },
      },
      tools: { mp: false, ga: true, hs: false },
    },
    sendRequest: {
      name: 'send_request',
      properties: {
        origin: {
          type: 'string',
          values: ['marketplace-chat', 'patient-mobile-chat', 'reply-blocked-chat-banner'],
        },
        object_sub_type: {
          type: 'string',
          values: [
            'new_prescription',
            'recurrent_prescription',
            'certificate',
            'referrals',
            'test_results',
            'other',
          ],
        },
        sub_action: { type: 'string', values: ['file_attachment'] },
        entity_id: { type: 'number' },
        user_type: { type: 'string', values: ['patient', 'call-center-agent', 'caregiver'] },
        user_id: { type: 'number' },
      },
      tools,
    },
    closeModalSelectRequestType: {
      name: 'close_modal - select_request_type',
      properties: {
        origin: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        entity_id: { type: 'number' },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
      },
      tools,
    },
    closeModalAppOrBrowser: {
      name: 'close_modal - app_or_browser',
      properties: {
        origin: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        object_sub_type: {
          type: 'string',
          values: [
            'new_prescription',
            'recurrent_prescription',
            'certificate',
            'referrals',
            'test_results',
            'other',
          ],
        },
        entity_id: { type: 'number' },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
      },
      tools,
    },
    closeModalRequestForm: {
      name: 'close_modal - request_form',
      properties: {
        origin: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        object_sub_type: {
          type: 'string',
          values: [
            'new_prescription',
            'recurrent_prescription',
            'certificate',
            'referrals',
            'test_results',
            'other',
          ],
        },
        entity_id: { type: 'number' },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
      },
      tools,
    },
    errorRequestFailed: {
      name: 'error_request_failed',
      properties: {
        origin: { type: 'string', values: ['marketplace-chat', 'patient-mobile-chat'] },
        object_sub_type: {
          type: 'string',
          values: [
            'new_prescription',
            'recurrent_prescription',
            'certificate',
            'referrals',
            'test_results',
            'other',
          ],
        },
        entity_id: { type: 'number' },
        user_type: { type: 'string', values: ['patient', 'call-center-agent'] },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

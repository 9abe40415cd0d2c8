import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'REQUESTS_MANAGEMENT',
  description: "The change of a patient request's status on the requests page.",
  actions: {
    requestStatusUpdated: {
      name: 'request_status_updated',
      properties: {
        request_status: {
          type: 'string',
          values: ['resolved', 'pending'],
          description: 'the status after the change',
        },
        patientId: { type: 'number' },
        request_type: { type: 'string', values: ['recurrent_prescription', 'other'] },
        request_id: { type: 'number' },
      },
      tools: { mp: true },
    },
  },
} satisfies TrackingCategoryDefinition;

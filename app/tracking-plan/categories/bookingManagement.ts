import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'BOOKING_MANAGEMENT',
  description: 'A patient managing a marketplace booking after it was made.',
  actions: {
    manageBooking: {
      name: 'manage_booking',
      properties: {
        object_type: {
          type: 'string',
          values: ['confirmation', 'reminder', 'doctor_profile', 'agenda_slots'],
          description: 'where the patient manages the booking',
        },
        origin: {
          type: 'string',
          values: ['confirmation', 'reminder'],
          description:
            "for actions on the doctor's profile, the message that led the patient there",
        },
        entity_id: { type: 'number', description: 'the doctor the booking belongs to' },
        address_id: { type: 'number' },
      },
      tools,
    },
    bookingModified: {
      name: 'booking_modified',
      properties: {
        object_type: {
          type: 'string',
          values: ['modified', 'cancelled', 'confirmed'],
          description: 'the change made',
        },
        object_sub_type: {
          type: 'string',
          values: ['reminder', 'doctor_profile'],
          description: 'where it was made',
        },
        origin: { type: 'string', values: ['confirmation', 'reminder'] },
        entity_id: { type: 'number', description: 'the doctor the booking belongs to' },
        address_id: { type: 'number' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares one tracked action, 'doctor_with_chat', with no properties to identify the doctor.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'LAND_BOOKING_CONF',
  description: 'A landing on a booking confirmation for a doctor who has chat.',
  actions: {
    doctorWithChat: 'doctor_with_chat',
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares one tracked action, 'doctor_without_cal', with no properties to identify the doctor.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'LAND_DOC_PROFILE',
  description: 'A landing on the profile of a doctor who has no calendar.',
  actions: {
    doctorWithoutCal: 'doctor_without_cal',
  },
} satisfies TrackingCategoryDefinition;

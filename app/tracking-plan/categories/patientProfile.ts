/*
 * Declares one event as a bare string, with no properties or tool flags.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PATIENT_PROFILE',
  description: "Opening the chat with a patient from the patient's profile.",
  actions: {
    openPatientsChat: 'open_patients_chat',
  },
} satisfies TrackingCategoryDefinition;

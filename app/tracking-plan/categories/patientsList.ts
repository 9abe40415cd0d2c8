/*
 * Declares one property-free event for picking a patient, with its tool flags written inline.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PATIENTS_LIST',
  description: "Events of the patient list of the doctors' app.",
  actions: {
    selectPatient: { name: 'select_patient', tools: { mp: false, ga: true } },
  },
} satisfies TrackingCategoryDefinition;

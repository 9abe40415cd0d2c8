/*
 * Declares one bare event name per header tab, so the action itself tells which tab was chosen.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'EHR_header_navigation',
  description: "The tabs in the header of the patient's medical record, one action per tab.",
  actions: {
    history: 'history',
    visits: 'visits',
    files: 'files',
    patientData: 'patient_data',
    chat: 'chat',
    finance: 'finance',
  },
} satisfies TrackingCategoryDefinition;

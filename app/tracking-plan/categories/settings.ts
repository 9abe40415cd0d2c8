/*
 * Declares the tracking category SETTINGS, whose three actions are bare event names, so the chosen
 * country is not part of the definition.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'SETTINGS',
  description:
    'A settings screen on which the user changes the country and opens or deletes stored medical data.',
  actions: {
    changeCountry: 'change_country',
    medicalData: 'medical_data',
    deleteMedicalData: 'delete_medical_data',
  },
} satisfies TrackingCategoryDefinition;

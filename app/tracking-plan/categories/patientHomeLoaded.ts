/*
 * Keeps the load event in a category of its own, with one action and no properties.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PATIENT_HOME_loaded',
  description: "The completed loading of the patient's home screen.",
  actions: {
    loaded: { name: 'loaded', tools: { ga: true } },
  },
} satisfies TrackingCategoryDefinition;

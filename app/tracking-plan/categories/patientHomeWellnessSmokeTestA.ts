/*
 * Declares a single bare-string event; the variant is part of the category name, not a property.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'PATIENT_HOME_wellness_smoketest_A',
  description: "Taps on variant A of the wellness smoke test on the patient app's home screen.",
  actions: {
    clickSmokeTest: 'click_smoke_test',
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares three bare events, with the guide's appearance as the base against which its two clicks
 * can be measured.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'WELLNESS_GUIDE',
  description: 'A wellness guide on the patient side.',
  actions: {
    clickSetReminderCta: 'click_set_reminder_cta',
    findSpecialist: 'find_specialist',
    wellnessGuideAppear: 'wellness_guide_appear',
  },
} satisfies TrackingCategoryDefinition;

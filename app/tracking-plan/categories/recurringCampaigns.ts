import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'RECURRING_CAMPAIGNS',
  description: 'The recurring campaigns of the practice-management product.',
  actions: {
    clickCampaignPreview: 'click_campaign_preview',
    onboardingWindowShown: 'onboarding_window_shown',
  },
} satisfies TrackingCategoryDefinition;

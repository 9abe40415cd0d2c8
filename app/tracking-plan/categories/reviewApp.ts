import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'REVIEW_APP',
  actions: {
    appear: 'appear',
    clickGivePositiveReview: 'click_give_positive_review',
    clickGiveNegativeReview: 'click_give_negative_review',
  },
} satisfies TrackingCategoryDefinition;

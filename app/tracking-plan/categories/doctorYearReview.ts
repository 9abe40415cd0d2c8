/*
 * Declares the events of the doctor's year in review: opening it, postponing it, viewing,
 * downloading or sharing a screen, and finishing.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

/**
 * The first two events carry only doctor_id. The other four add screen_review_name, so views,
 * downloads and shares can be compared screen by screen, and the finish event also says on which
 * screen it happened.
 */
export default {
  name: 'DOCTOR_YEAR_REVIEW',
  description: "The doctor's year in review.",
  actions: {
    seeMyReview: {
      name: 'see_my_review',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    remindMyLater: {
      name: 'remind_my_later',
      properties: {
        doctor_id: { type: 'number' },
      },
      tools,
    },
    pageViewReviewScreen: {
      name: 'page_view_review_screen',
      properties: {
        doctor_id: { type: 'number' },
        screen_review_name: { type: 'string', description: 'which screen of the review' },
      },
      tools,
    },
    downloadReviewScreen: {
      name: 'download_review_screen',
      properties: {
        doctor_id: { type: 'number' },
        screen_review_name: { type: 'string', description: 'which screen of the review' },
      },
      tools,
    },
    shareReviewScreen: {
      name: 'share_review_screen',
      properties: {
        doctor_id: { type: 'number' },
        screen_review_name: { type: 'string', description: 'which screen of the review' },
      },
      tools,
    },
    finishReview: {
      name: 'finish_review',
      properties: {
        doctor_id: { type: 'number' },
        screen_review_name: { type: 'string', description: 'which screen of the review' },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

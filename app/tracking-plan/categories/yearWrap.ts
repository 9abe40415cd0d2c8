/*
 * Declares the events of a yearly recap, with names for its opening, its statistics and its
 * ending. Opening from the profile has its own name, and close, finish and end are three distinct
 * events, so none can stand in for another in a count.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

/**
 * The share values are shorter than some event names: sharing 'views' relates to profile_views and
 * 'opinions' to new_opinions. Download takes any string as object_type, with no fixed list.
 */
export default {
  name: 'YEAR_WRAP',
  description: "The summary of the doctor's year (reviews, patients, profile views and visits).",
  actions: {
    start: { name: 'start', tools },
    startPage: { name: 'start_page', tools },
    profileViews: { name: 'profile_views', tools },
    profileCompleteness: { name: 'profile_completeness', tools },
    patients: { name: 'patients', tools },
    visits: { name: 'visits', tools },
    newOpinions: { name: 'new_opinions', tools },
    rating: { name: 'rating', tools },
    close: { name: 'close', tools },
    finish: { name: 'finish', tools },
    goToPlans: { name: 'go_to_plans', tools },
    end: { name: 'end', tools },
    share: {
      name: 'share',
      properties: {
        object_type: {
          type: 'string',
          values: ['views', 'opinions', 'rating', 'patients', 'visits'],
        },
      },
      tools,
    },
    download: {
      name: 'download',
      properties: {
        object_type: { type: 'string' },
      },
      tools,
    },
    startFromProfile: { name: 'start_from_profile', tools },
    upsell: { name: 'upsell', tools },
  },
} satisfies TrackingCategoryDefinition;

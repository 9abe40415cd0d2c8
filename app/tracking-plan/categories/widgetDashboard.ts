/*
 * Declares the events of the statistics page, most of them qualified by the statistic they
 * concern. Two of them also carry feature_active, which lets interest in a statistic be split by
 * whether the practice already uses the features behind it. The clinic comparison records being
 * displayed and being clicked under one name, so its sub_action must be checked before counting.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

/**
 * feature_active needs just one of the two features: with online booking off and reminders on it
 * is true. The value 'opinions_counter' exists for view_details alone, and filter_daterange does
 * not record the range chosen.
 */
export default {
  name: 'WIDGET_DASHBOARD',
  description: "The widget's statistics dashboard.",
  actions: {
    howCanI: {
      name: 'how_can_i',
      properties: {
        feature_active: {
          type: 'boolean',
          description: 'true when online booking or reminders are in use',
        },
        object_value: {
          type: 'string',
          values: ['bookings', 'profile_views', 'auto_confirmations', 'opinions'],
          description: 'the statistic concerned',
        },
      },
      tools,
    },
    viewDetails: {
      name: 'view_details',
      properties: {
        feature_active: {
          type: 'boolean',
          description: 'true when online booking or reminders are in use',
        },
        object_value: {
          type: 'string',
          values: [
            'bookings',
            'profile_views',
            'auto_confirmations',
            'opinions',
            'opinions_counter',
          ],
          description: 'the statistic concerned',
        },
      },
      tools,
    },
    moreInfoButton: {
      name: 'more_info_button',
      properties: {
        object_value: {
          type: 'string',
          values: ['bookings', 'profile_views', 'auto_confirmations', 'opinions'],
          description: 'the statistic concerned',
        },
      },
      tools,
    },
    filterDaterange: { name: 'filter_daterange', tools },
    clinicsComparison: {
      name: 'clinics_comparison',
      properties: {
        sub_action: { type: 'string', values: ['display', 'click'] },
      },
      tools,
    },
  },
} satisfies TrackingCategoryDefinition;

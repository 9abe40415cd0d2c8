/*
 * Describes one event, page_data, that carries the page type, any service category details and the
 * experiments joined.
 */
import type { TrackingCategoryDefinition } from '../types';

/**
 * The description on service_subcategory_id speaks for the four service properties together, so
 * keep them adjacent. experiment_name is an array despite its singular name: two experiments give
 * two elements.
 */
export default {
  name: 'generalData',
  description: 'General data about each marketplace page as it loads.',
  actions: {
    page_data: {
      name: 'page_data',
      properties: {
        page_type: {
          type: 'string',
          description:
            'the page type, the same value that the marketplace hands to its tag manager',
        },
        service_category_name: { type: 'string' },
        service_category_id: { type: 'string' },
        service_subcategory_name: { type: 'string' },
        service_subcategory_id: {
          type: 'string',
          description:
            'these four where the page, such as a category, search listing or booking-flow page, has them',
        },
        experiment_name: {
          type: 'array',
          description: 'the names of all experiments that the user has joined during the visit',
        },
      },
      tools: { mp: false, ga: true, hs: false },
    },
  },
} satisfies TrackingCategoryDefinition;

import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'BOOK_CONF',
  description:
    'A patient opening the health profile from the confirmation of a marketplace booking.',
  actions: {
    openHealthProfile: 'open_health_profile',
  },
} satisfies TrackingCategoryDefinition;

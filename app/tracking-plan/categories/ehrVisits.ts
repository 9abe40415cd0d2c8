/*
 * Names three tracked actions on episodes and visits, without properties or tools.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'EHR_VISITS',
  actions: {
    editEpisode: 'edit_episode',
    viewEpisode: 'view_episode',
    clickVisit: 'click_visit',
  },
} satisfies TrackingCategoryDefinition;

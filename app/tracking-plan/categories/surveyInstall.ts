/*
 * Declares a category with one action, open, given as a plain name string.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'SURVEY_INSTALL',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

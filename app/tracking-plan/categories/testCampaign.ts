/*
 * Declares a category holding one bare action name, open, and no description.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'TEST_CAMPAIGN',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares a category with a single action in the short form, a bare name without properties or
 * tool flags.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'SHARE_APP',
  actions: {
    open: 'open',
  },
} satisfies TrackingCategoryDefinition;

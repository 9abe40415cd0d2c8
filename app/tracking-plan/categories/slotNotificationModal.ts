/*
 * Declares one event for exploring the modal's content, with ga on, mp and hs off, and no
 * properties to tell one interaction from another.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'SLOT_NOTIFICATION_MODAL',
  description: 'The interaction with a modal about slot notifications.',
  actions: {
    exploreContent: { name: 'explore_content', tools: { mp: false, ga: true, hs: false } },
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares the tracking category SEARCH_BANNER, whose two actions, closing the banner and starting
 * a search, both turn on ga alone.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { ga: true };

export default {
  name: 'SEARCH_BANNER',
  description: 'The banner that invites the user to search for a specialist.',
  actions: {
    close: { name: 'close', tools },
    search_specialist: { name: 'search_specialist', tools },
  },
} satisfies TrackingCategoryDefinition;

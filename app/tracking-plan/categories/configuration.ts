/*
 * Declares one tracking action for the address, with its tools setting written in place.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'CONFIGURATION',
  description: 'A single configuration action, for the address.',
  actions: {
    address: { name: 'address', tools: { mp: false, ga: true, hs: false } },
  },
} satisfies TrackingCategoryDefinition;

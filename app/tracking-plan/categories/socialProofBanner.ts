/*
 * Declares a single close event; since the action itself names no screen, screen_class is what
 * lets closings on different screens be told apart.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'SOCIAL_PROOF_BANNER',
  description: 'The closing of a social-proof banner, with the screen on which it stood.',
  actions: {
    close: {
      name: 'close',
      properties: {
        screen_class: { type: 'string', description: 'the screen class that showed the banner' },
      },
      tools: { ga: true },
    },
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares one tracked action, accepting the consent, with ga alone set to true.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'GENERAL_CONSENT',
  description: 'A user accepting the general consent.',
  actions: {
    acceptConsent: { name: 'accept_consent', tools: { mp: false, ga: true, hs: false } },
  },
} satisfies TrackingCategoryDefinition;

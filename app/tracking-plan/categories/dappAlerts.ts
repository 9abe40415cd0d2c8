/*
 * Declares one action, whose event name is just open; the category name supplies the context.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'DAPP_ALERTS',
  description: "The events of the alerts bell of the doctors' app.",
  actions: {
    openAlertsScreen: { name: 'open', tools: { mp: false, ga: true, hs: false } },
  },
} satisfies TrackingCategoryDefinition;

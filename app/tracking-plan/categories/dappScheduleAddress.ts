/*
 * Declares a single edit action which, unlike most doctors' app categories, has mp set to true.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'DAPP_SCHEDULE_ADDRESS',
  description: "The editing of an address together with its schedule in the doctors' app.",
  actions: {
    edit: { name: 'edit', tools: { mp: true, ga: true, hs: false } },
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares the opening and activation of voicemail in the doctors' app, both under one tools
 * object.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'DAPP_VOICEMAIL',
  description: "The voicemail feature of the doctors' app.",
  actions: {
    open: { name: 'open', tools },
    activate: { name: 'activate', tools },
  },
} satisfies TrackingCategoryDefinition;

/*
 * Declares the events for opening the notifications centre, going to its settings and turning push
 * notifications on or off, all under one tools object.
 */
import type { TrackingCategoryDefinition } from '../types';

const tools = { mp: false, ga: true, hs: false };

export default {
  name: 'DAPP_NOTI_CENTER',
  description: "The notifications-centre settings of the doctors' app.",
  actions: {
    open: { name: 'open', tools },
    goToSettings: { name: 'go_to_settings', tools },
    enablePush: { name: 'enable_push', tools },
    disablePush: { name: 'disable_push', tools },
  },
} satisfies TrackingCategoryDefinition;

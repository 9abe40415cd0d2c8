/*
 * Declares one tracked action, 'select_notification', without saying which notification.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'NOTIFICATION_BELL',
  actions: {
    selectNotification: 'select_notification',
  },
} satisfies TrackingCategoryDefinition;

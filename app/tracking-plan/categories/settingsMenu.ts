/*
 * Declares the tracking category SETTINGS_MENU, one bare event name per section; the key openRooms
 * maps to open_rooms_settings, so names can't be derived from keys.
 */
import type { TrackingCategoryDefinition } from '../types';

export default {
  name: 'SETTINGS_MENU',
  description: 'Which section of the settings menu the user opens.',
  actions: {
    openServicesSettings: 'open_services_settings',
    openAgendasSettings: 'open_agendas_settings',
    openUserSettings: 'open_user_settings',
    openGeneralSettings: 'open_general_settings',
    openRooms: 'open_rooms_settings',
    openNotificationSettings: 'open_notification_settings',
  },
} satisfies TrackingCategoryDefinition;

/*
 * Maps each tab key to the source of its screen, which declareScreens turns into components for
 * NavigationFooter. The final check makes a missing tab a compile error. CalendarScreen is
 * imported statically, so it is loaded along with this module.
 */
import { CalendarScreen } from '@/features/calendar/CalendarScreen';
import { SCREEN_KEY_ALERTS, SCREEN_KEY_SETTINGS } from '@/navigation/screens/account';
import { SCREEN_KEY_CONVERSATION_LIST } from '@/navigation/screens/messages';
import { SCREEN_KEY_PATIENTS_LIST } from '@/navigation/screens/patients';
import { SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';

import type { TabKey } from '../tabBar/menuItems';
import type { ScreenTable } from './table';

/** What each tab shows. The calendar is there with the bar; the others load on their first visit. */
export const tabs = {
  [SCREEN_KEY_CALENDAR]: { component: CalendarScreen },
  [SCREEN_KEY_PATIENTS_LIST]: {
    // The named export is picked out because load must resolve to the component itself, not to its
    // module.
    load: async () => (await import('@/features/patients/list/PatientList')).PatientList,
  },
  [SCREEN_KEY_CONVERSATION_LIST]: {
    load: async () => (await import('@/features/chat/inbox/ConversationList')).ConversationList,
  },
  [SCREEN_KEY_ALERTS]: {
    load: async () => (await import('@/features/alerts/AlertsScreen')).AlertsScreen,
  },
  [SCREEN_KEY_SETTINGS]: {
    load: async () => (await import('@/features/account/SettingsScreen')).SettingsScreen,
  },
} satisfies ScreenTable & Record<TabKey, object>;

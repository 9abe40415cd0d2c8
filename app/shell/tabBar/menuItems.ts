/*
 * Defines the tabs and the order they take in the bar. Accesses only mark an item as hidden here;
 * useMenuItems drops the hidden ones, and NavigationFooter and FooterBar work with the rest.
 */
import type { TranslationKey } from '@/core/localisation';
import { type QvIconName, QvIcons } from '@/design-system/QvIcons';
import { SCREEN_KEY_ALERTS, SCREEN_KEY_SETTINGS } from '@/navigation/screens/account';
import { SCREEN_KEY_CONVERSATION_LIST } from '@/navigation/screens/messages';
import { SCREEN_KEY_PATIENTS_LIST } from '@/navigation/screens/patients';
import { SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';

/**
 * A key added here must get an entry in tabs, or that table no longer compiles. In onOpenScreen it
 * needs a case too, since keys without one are reported as the account tab.
 */
export type TabKey =
  | typeof SCREEN_KEY_CALENDAR
  | typeof SCREEN_KEY_PATIENTS_LIST
  | typeof SCREEN_KEY_CONVERSATION_LIST
  | typeof SCREEN_KEY_ALERTS
  | typeof SCREEN_KEY_SETTINGS;

export interface TabItem {
  /**
   * Serves as the route's name as well, by which FooterBar finds the item again.
   */
  section: TabKey;
  icon: QvIconName;
  textKey: TranslationKey;
  hidden: boolean;
}

interface Accesses {
  hasAccessToMessages: boolean;
  hasAccessToPatients: boolean;
}

/**
 * With both accesses false, patients and messages are hidden and three tabs remain: calendar,
 * alerts and settings.
 */
export const getMenuItems = ({ hasAccessToMessages, hasAccessToPatients }: Accesses): TabItem[] => [
  {
    section: SCREEN_KEY_CALENDAR,
    icon: QvIcons.ActionCalendar,
    textKey: 'mobile_app_main_menu_icons_tag_calendar',
    hidden: false,
  },
  {
    section: SCREEN_KEY_PATIENTS_LIST,
    icon: QvIcons.HumanPatients,
    textKey: 'mobile_app_main_menu_icons_tag_patients',
    hidden: !hasAccessToPatients,
  },
  {
    section: SCREEN_KEY_CONVERSATION_LIST,
    icon: QvIcons.ContentBubbleChatTexting,
    textKey: 'mobile_app_main_menu_icons_tag_messages',
    hidden: !hasAccessToMessages,
  },
  {
    section: SCREEN_KEY_ALERTS,
    icon: QvIcons.ActionAlarm,
    textKey: 'mobile_app_main_menu_icons_tag_notifications',
    hidden: false,
  },
  {
    section: SCREEN_KEY_SETTINGS,
    icon: QvIcons.HumanUserFilled,
    textKey: 'mobile_app_main_menu_icons_tag_account',
    hidden: false,
  },
];

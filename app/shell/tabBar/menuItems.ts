import type { TranslationKey } from '@/core/localisation';
import { type QvIconName, QvIcons } from '@/design-system/QvIcons';

import {
  SCREEN_KEY_ALERTS,
  SCREEN_KEY_CALENDAR,
  SCREEN_KEY_CONVERSATION_LIST,
  SCREEN_KEY_PATIENTS_LIST,
  SCREEN_KEY_SETTINGS,
} from '../screenKeys';

export type TabKey =
  | typeof SCREEN_KEY_CALENDAR
  | typeof SCREEN_KEY_PATIENTS_LIST
  | typeof SCREEN_KEY_CONVERSATION_LIST
  | typeof SCREEN_KEY_ALERTS
  | typeof SCREEN_KEY_SETTINGS;

export interface TabItem {
  index: number;
  section: TabKey;
  icon: QvIconName;
  textKey: TranslationKey;
  badge: { counter?: number; badgeText?: string };
  hidden: boolean;
}

interface MenuState {
  alertsCount?: number;
  conversationCount?: number;
  hasAccessToMessages: boolean;
  hasAccessToPatients: boolean;
  shouldShowSettingsBadge: boolean;
}

export const getMenuItems = ({
  alertsCount = 0,
  conversationCount = 0,
  hasAccessToMessages,
  hasAccessToPatients,
  shouldShowSettingsBadge,
}: MenuState): TabItem[] => [
  {
    index: 0,
    section: SCREEN_KEY_CALENDAR,
    icon: QvIcons.ActionCalendar,
    textKey: 'mobile-app-main-menu-icons-tag-calendar',
    badge: {},
    hidden: false,
  },
  {
    index: 1,
    section: SCREEN_KEY_PATIENTS_LIST,
    icon: QvIcons.HumanPatients,
    textKey: 'mobile-app-main-menu-icons-tag-patients',
    badge: {},
    hidden: !hasAccessToPatients,
  },
  {
    index: 2,
    section: SCREEN_KEY_CONVERSATION_LIST,
    icon: QvIcons.ContentBubbleChatTexting,
    textKey: 'mobile-app-main-menu-icons-tag-messages',
    badge: conversationCount > 0 ? { counter: conversationCount } : {},
    hidden: !hasAccessToMessages,
  },
  {
    index: 3,
    section: SCREEN_KEY_ALERTS,
    icon: QvIcons.ActionAlarm,
    textKey: 'mobile-app-main-menu-icons-tag-notifications',
    badge: alertsCount > 0 ? { counter: alertsCount } : {},
    hidden: false,
  },
  {
    index: 4,
    section: SCREEN_KEY_SETTINGS,
    icon: QvIcons.HumanUserFilled,
    textKey: 'mobile-app-main-menu-icons-tag-account',
    badge: { badgeText: shouldShowSettingsBadge ? '1' : '' },
    hidden: false,
  },
];

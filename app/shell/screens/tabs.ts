import type { ComponentType } from 'react';

import { CalendarScreen } from '@/features/calendar/CalendarScreen';

import {
  SCREEN_KEY_ALERTS,
  SCREEN_KEY_CALENDAR,
  SCREEN_KEY_CONVERSATION_LIST,
  SCREEN_KEY_PATIENTS_LIST,
  SCREEN_KEY_SETTINGS,
} from '@/navigation/screenKeys';
import type { TabKey } from '../tabBar/menuItems';
import { PlannedTab } from './PlannedTab';

/**
 * What each tab shows. The calendar is there with the bar; the others load on their first visit:
 * `lazyScreen(async () => (await import('@/features/...')).TheScreen)`.
 */
export const tabScreens: Record<TabKey, ComponentType> = {
  [SCREEN_KEY_CALENDAR]: CalendarScreen,
  [SCREEN_KEY_PATIENTS_LIST]: PlannedTab,
  [SCREEN_KEY_CONVERSATION_LIST]: PlannedTab,
  [SCREEN_KEY_ALERTS]: PlannedTab,
  [SCREEN_KEY_SETTINGS]: PlannedTab,
};

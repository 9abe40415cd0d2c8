/*
 * Collects what FooterBar shows on its tabs, from two store queries and the combined flag of the
 * account tab. Each part updates by itself as its answer arrives.
 */
import { useAuthTokens } from '@/auth/useAuthTokens';
import { GET_UNREAD_COUNT as GET_UNREAD_CHATS } from '@/features/chat/queries';
import { SCREEN_KEY_ALERTS, SCREEN_KEY_SETTINGS } from '@/navigation/screens/account';
import { SCREEN_KEY_CONVERSATION_LIST } from '@/navigation/screens/messages';
import { useQuery } from '@/store';
import { GET_UNREAD_COUNT as GET_UNREAD_ALERTS } from '@/store/alerts/queries';

import type { TabKey } from '../menuItems';
import { useShouldShowSettingsBadge } from './useShouldShowSettingsBadge';

/**
 * Partial, so that a tab may have no entry and FooterBar can pass an empty object behind the
 * splash.
 */
export type Badges = Partial<Record<TabKey, { counter?: number; text?: string }>>;

/** What the tabs tell beside their names. */
export function useBadges(): Badges {
  const { accessToken } = useAuthTokens();
  // Waits for an access token; once there is one, skip turns false and the query runs.
  const chats = useQuery(GET_UNREAD_CHATS, { skip: !accessToken }).data?.unreadMessagesCount;
  const alerts = useQuery(GET_UNREAD_ALERTS).data?.unreadAlertCount;
  const shouldShowSettingsBadge = useShouldShowSettingsBadge();
  return {
    [SCREEN_KEY_CONVERSATION_LIST]: { counter: chats?.counters?.PatientChat },
    [SCREEN_KEY_ALERTS]: { counter: alerts?.id },
    [SCREEN_KEY_SETTINGS]: { text: shouldShowSettingsBadge ? '1' : '' },
  };
}

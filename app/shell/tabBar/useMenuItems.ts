import { useState } from 'react';

import { getStateAuthTokens } from '@/auth/tokens';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/core/featureToggles';
import { GET_UNREAD_COUNT as GET_UNREAD_CHATS } from '@/features/chat/queries';
import { GET_UNREAD_COUNT as GET_UNREAD_ALERTS } from '@/features/notifications/alerts/queries';
import { useQuery } from '@/store';
import { GET_COLOR_SCHEMAS } from '@/store/colorSchemas/queries';
import { useProfileAccesses } from '@/store/user/useProfileAccesses';

import { useShouldShowSettingsBadge } from './badges/useShouldShowSettingsBadge';
import { getMenuItems } from './menuItems';

/** The tabs that the account may open, with their badges. */
export function useMenuItems() {
  const [hasNoAccessToken] = useState(() => !getStateAuthTokens().accessToken);
  const chats = useQuery(GET_UNREAD_CHATS, { skip: hasNoAccessToken }).data?.unreadMessagesCount;
  const alerts = useQuery(GET_UNREAD_ALERTS).data?.unreadAlertCount;
  // Asked for ahead of the calendar, which draws with them.
  useQuery(GET_COLOR_SCHEMAS, { skip: hasNoAccessToken });
  const { hasAccessToMessages, hasAccessToPatients, loading } = useProfileAccesses();
  const isIntegratedWithPhone = useUnleashFeatureToggle(
    UNLEASH_REGISTRY.DoctorIntegratedWithQvPhone,
  );
  const shouldShowSettingsBadge = useShouldShowSettingsBadge();

  const items = getMenuItems({
    alertsCount: alerts?.id,
    conversationCount: chats?.counters?.PatientChat,
    hasAccessToMessages: hasAccessToMessages && !isIntegratedWithPhone,
    hasAccessToPatients,
    shouldShowSettingsBadge,
  });
  return { items: items.filter(({ hidden }) => !hidden), isLoading: loading };
}

/*
 * Combines four independent reasons for a badge on the account tab into one answer for useBadges;
 * a single one is enough.
 */
import { useAtomValue } from 'jotai';

import {
  isFirstNotificationsCenterVisitAtom,
  isFirstTimeShowingSecuritySettingsAtom,
} from '@/core/firstVisits';

import { useGetStartedGuideBadge } from './useGetStartedGuideBadge';
import { useQvWrapped } from './useQvWrapped';

const useNotificationsCenterBadge = () => ({
  shouldShowNotificationsCenterBadge: useAtomValue(isFirstNotificationsCenterVisitAtom),
});

/** Whether the account tab holds something that the user hasn't seen. */
export function useShouldShowSettingsBadge() {
  // All four hooks run before the results are joined. Called inside the || chain, later ones would
  // be skipped once an earlier one is true, which breaks React's rule that hooks run in the same
  // order each time.
  const { shouldShowGetStartedGuideBadge } = useGetStartedGuideBadge();
  const { shouldShowQvWrappedBadge } = useQvWrapped();
  const { shouldShowNotificationsCenterBadge } = useNotificationsCenterBadge();
  const isFirstTimeShowingSecuritySettings = useAtomValue(isFirstTimeShowingSecuritySettingsAtom);
  return (
    shouldShowGetStartedGuideBadge ||
    shouldShowQvWrappedBadge ||
    shouldShowNotificationsCenterBadge ||
    isFirstTimeShowingSecuritySettings
  );
}

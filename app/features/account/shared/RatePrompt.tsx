import { useFocusEffect } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useCallback } from 'react';

import { SHEETS_IDS } from '@/components/sheets/ids';
import { showBottomSheet } from '@/components/sheets/show';
import { sessionAtom } from '@/core/forgetting';
import { getLocalCountry } from '@/core/markets';
import { FB_REMOTE_CONFIG_REGISTRY, isFeatureToggleActive } from '@/core/remoteConfig';
import { useQuery } from '@/store';
import { GET_LATEST_APP_RATE_DATE } from '@/store/general/queries';

import { getShouldShowRating } from './ratingTimes';

/** The screen that the user came for shows first. */
const DELAY = 500;

const hasAskedAtom = sessionAtom(false);

/** Asks now and then how the app is: once a run at most, and not again soon after an answer. */
export function RatePrompt() {
  const [hasAsked, setHasAsked] = useAtom(hasAskedAtom);
  const last = useQuery(GET_LATEST_APP_RATE_DATE).data;
  const { rateAppFeedbackLink } = getLocalCountry();

  const canAsk = Boolean(last && rateAppFeedbackLink && !hasAsked);
  useFocusEffect(
    useCallback(() => {
      if (!canAsk || !last || !getShouldShowRating(last)) return;
      if (!isFeatureToggleActive(FB_REMOTE_CONFIG_REGISTRY.showRatingPanel)) return;
      const timer = setTimeout(() => {
        showBottomSheet({ sheetId: SHEETS_IDS.RATE_APP });
        setHasAsked(true);
      }, DELAY);
      return () => clearTimeout(timer);
    }, [canAsk, last, setHasAsked]),
  );
  return null;
}

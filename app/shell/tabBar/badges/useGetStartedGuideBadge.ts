/*
 * Joins the profile's two guide flags with the state of the guide's steps, which are asked for
 * only if one of the flags is set.
 */
import { useState } from 'react';

import { format, now, TIMEZONE_SAFE_ISO_FORMAT } from '@/core/dates';
import { useQuery } from '@/store';
import { GET_GUIDE_STEPS } from '@/store/startGuide/queries';
import { GET_PROFILE } from '@/store/user/queries';

/** On while the start guide applies to the account and its prize isn't won. */
export function useGetStartedGuideBadge() {
  const profile = useQuery(GET_PROFILE).data?.getProfile;
  const hasGuide = Boolean(profile?.hasStartGuide || profile?.hasActivationSystem);
  // Kept in state so the query's variables stay the same at each drawing; a fresh time would make
  // each one a new request.
  const [currentDate] = useState(() => format(now(), TIMEZONE_SAFE_ISO_FORMAT));
  const { data } = useQuery(GET_GUIDE_STEPS, {
    skip: !hasGuide,
    variables: { currentDate },
  });
  // Without an answer the prize counts as shown, which keeps the badge off while the steps load.
  const hasPrize = data?.guideSteps?.data?.showPrize ?? true;
  return { shouldShowGetStartedGuideBadge: hasGuide && !hasPrize };
}

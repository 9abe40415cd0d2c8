/*
 * Picks one card, or none, for the top of the settings. The year in review is tested first and
 * needs both its feature toggle and a status that grants it; the start guide comes next and is for
 * doctors whose profile has a guide or the activation system. Each card fills the shared Banner
 * and opens its own screen on a press.
 */
import { useState } from 'react';

import { trackEvent } from '@/analytics';
import { format, now, TIMEZONE_SAFE_ISO_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush } from '@/navigation';
import { QV_WRAPPED_STORIES_SCREEN_KEY, SCREEN_KEY_ON_BOARDING } from '@/navigation/screens/growth';
import { useQuery } from '@/store';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { GET_GUIDE_STEPS } from '@/store/startGuide/queries';
import { GET_PROFILE, GET_QV_WRAPPED_STATUS } from '@/store/user/queries';

import { Banner } from './Banner';
import { GuidePicture, ReviewPicture } from './pictures';

/** At most one invitation: to the year in review, else to the start guide. */
export function SettingsBanner() {
  const isReviewEnabled = useUnleashFeatureToggle(UNLEASH_REGISTRY.KelvoraWrapped);
  // With the toggle off, the status isn't asked for at all.
  const status = useQuery(GET_QV_WRAPPED_STATUS, { skip: !isReviewEnabled }).data;
  const profile = useQuery(GET_PROFILE).data?.getProfile;
  const hasGuide = Boolean(profile?.hasStartGuide || profile?.hasActivationSystem);

  // A status that is still loading counts as no review, so a doctor may see the guide until it
  // arrives.
  if (isReviewEnabled && status?.hasQvWrapped) {
    return <ReviewBanner isNews={!status.qvWrappedShown} />;
  }
  // While the profile loads, hasGuide is false and nothing is shown.
  return hasGuide && profile?.userType === 'doctor' ? <GuideBanner /> : null;
}

const ReviewBanner = ({ isNews }: { isNews: boolean }) => (
  <Banner
    title={loc.t('doctor_app_banner_wrapped_2023_header')}
    titleType={textTypes.body.medium}
    subtitle={loc.t('doctor_app_banner_wrapped_2023_descr')}
    buttonText={loc.t('doctor_app_banner_wrapped_2023_cta')}
    picture={<ReviewPicture />}
    color="purple"
    isNews={isNews}
    onPress={() => {
      trackEvent('yearWrap', 'start');
      openScreenWithPush(QV_WRAPPED_STORIES_SCREEN_KEY);
    }}
    testID="year-review-banner"
  />
);

/**
 * The card counts as news as long as showPrize isn't true, which includes the time before the
 * steps have loaded. Banner looks at this on mount, so an answer that comes later doesn't hold the
 * bounce back.
 */
function GuideBanner() {
  // Fixed at the first render: a new time on each render would mean new query variables each time,
  // and with them another request.
  const [currentDate] = useState(() => format(now(), TIMEZONE_SAFE_ISO_FORMAT));
  const { data } = useQuery(GET_GUIDE_STEPS, { variables: { currentDate } });
  return (
    <Banner
      title={loc.t('doctor_app_account_banner_start_guide_header')}
      subtitle={loc.t('doctor_app_account_banner_start_guide_descr')}
      buttonText={loc.t('doctor_app_start_guide_landing_page_cta_start_here')}
      picture={<GuidePicture />}
      color="blue"
      isNews={!data?.guideSteps?.data?.showPrize}
      onPress={() => openScreenWithPush(SCREEN_KEY_ON_BOARDING)}
      testID="start-guide-banner"
    />
  );
}

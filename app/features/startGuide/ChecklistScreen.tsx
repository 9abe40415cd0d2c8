import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { FetchedView } from '@/components/fetched/FetchedView';
import { useFetched } from '@/components/fetched/useFetched';
import { Content } from '@/components/views/Content';
import { format, now, TIMEZONE_SAFE_ISO_FORMAT } from '@/core/dates';
import { useOnMount } from '@/core/effects';
import { linkingUrl } from '@/core/links';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvLayout } from '@/design-system/layout/QvLayout';
import { palette } from '@/design-system/palette';
import { QvBadge } from '@/design-system/QvBadge';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import { GET_GUIDE_STEPS, type GuideSteps, STATUS } from '@/store/startGuide/queries';

import { AddressCard } from './cards/AddressCard';
import { PatientsCard } from './cards/PatientsCard';
import { PrizeCard } from './cards/PrizeCard';
import { VisitCard } from './cards/VisitCard';

const countDone = (steps: GuideSteps['userGuideSteps']) =>
  steps?.filter(({ status }) => status === STATUS.isInProgress || status === STATUS.isCompleted)
    .length ?? 0;

/** The steps that set up a new practice, each leading into the real screens. */
export function ChecklistScreen() {
  const [currentDate] = useState(() => format(now(), TIMEZONE_SAFE_ISO_FORMAT));
  const fetched = useFetched(GET_GUIDE_STEPS, {
    variables: { currentDate },
    select: ({ guideSteps }) => guideSteps ?? undefined,
  });
  useOnMount(() => trackEvent('startGuides', 'dashboard'));

  return (
    <QvLayout
      hasScroll
      backgroundColor={palette.white}
      testID="start-guide"
      HeaderComponent={
        <QvScreenHeader
          align="right"
          ContentRight={
            <QvIcon
              name={QvIcons.ActionClose}
              accessibilityLabel={loc.t('close')}
              onPress={popScreen}
            />
          }
        />
      }
    >
      <FetchedView fetched={fetched}>{(steps) => <Checklist {...steps} />}</FetchedView>
    </QvLayout>
  );
}

function Checklist({ userGuideSteps, data }: GuideSteps) {
  const done = countDone(userGuideSteps);
  const getStatus = (name: string) => userGuideSteps?.find((step) => step.name === name)?.status;
  return (
    <Content style={styles.list}>
      <View style={styles.centred}>
        <QvText type={textTypes.heading.h2SemiBold} align="center" accessibilityRole="header">
          {loc.t('doctor_app_account_banner_start_guide_header')}
        </QvText>
        <QvSpacer size={2} />
        <QvBadge color={done === userGuideSteps?.length ? 'turquoise' : 'yellow'} emphasis="low">
          {loc.t('doctor_app_start_guide_landing_page_header_label', { Number: done })}
        </QvBadge>
        <QvSpacer size={3} />
        <QvText align="center">{loc.t('doctor_app_start_guide_landing_page_short_descr')}</QvText>
      </View>
      <AddressCard
        status={getStatus('address')}
        hasWorkPeriods={Boolean(data?.hasWorkPeriods)}
        address={data?.unconfiguredAddress?.address ?? ''}
      />
      <PatientsCard status={getStatus('patients')} />
      <VisitCard status={getStatus('bookings')} />
      <PrizeCard isUnlocked={Boolean(data?.showPrize)} />
      <Feedback />
    </Content>
  );
}

function Feedback() {
  const { onboardingFeedbackUrl } = getLocalCountry();
  if (!onboardingFeedbackUrl) return null;
  return (
    <View style={styles.centred}>
      <QvSpacer size={4} />
      <QvIcon name={QvIcons.MediaMegaphone} color="gray500" size="lg" />
      <QvSpacer size={1} />
      <QvText type={textTypes.body.smallMedium}>
        {loc.t('doctor_app_start_guide_landing_page_feedback_header')}
      </QvText>
      <QvLink inline size="sm" onPress={() => linkingUrl(onboardingFeedbackUrl)}>
        {loc.t('doctor_app_start_guide_landing_page_feedback_descr_link')}
      </QvLink>
      <QvText type={textTypes.body.smallRegular} color="gray600">
        {loc.t('doctor_app_start_guide_landing_page_feedback_descr_one_minute')}
      </QvText>
      <QvSpacer size={4} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  centred: { alignItems: 'center', paddingBottom: 8 },
});

import type { ReactNode } from 'react';

import { trackEvent } from '@/analytics';
import { FetchedView } from '@/components/fetched/FetchedView';
import { useFetched } from '@/components/fetched/useFetched';
import { Content } from '@/components/views/Content';
import { useOnChange, useOnMount } from '@/core/effects';
import { linkingUrl } from '@/core/links';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { getPaymentsInfoUrl } from '@/core/markets/environments';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvLayout } from '@/design-system/layout/QvLayout';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush, popScreen, replaceScreen } from '@/navigation';
import {
  SCREEN_KEY_PAYMENTS,
  SCREEN_KEY_PAYMENTS_ONBOARDING_WEB_VIEW,
} from '@/navigation/screens/account';
import { PAYMENTS_PROFILE } from '@/store/payments/queries';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import { PendingPicture, PhonePaymentPicture } from './pictures';

/** Leads on by the state of the payment account: to open one, to wait for it, or to the switches. */
export function PaymentsOnboardingEntry({
  isOnboardingFinished = false,
}: {
  isOnboardingFinished?: boolean;
}) {
  const fetched = useFetched(PAYMENTS_PROFILE, {
    select: ({ PaymentsProfile }) =>
      PaymentsProfile && (PaymentsProfile.marketplacePaymentAccountMobileFlow ?? []),
    isEmpty: () => false,
  });
  const isOnboarded = Boolean(fetched.data?.includes('account_onboarded'));

  useOnMount(() => trackEvent('dappPayments', 'openPaymentsEntryScreen'));
  useOnChange(isOnboardingFinished, () => {
    if (isOnboardingFinished) fetched.refresh();
  });
  useOnChange(isOnboarded, () => {
    if (isOnboarded) replaceScreen(SCREEN_KEY_PAYMENTS);
  });

  if (isOnboarded) return null;
  return (
    <QvLayout
      hasScroll
      backgroundColor={palette.white}
      HeaderComponent={
        <QvScreenHeader
          align="left"
          onGoBack={popScreen}
          title={loc.t('mobile_main_menu_settings_payments')}
        />
      }
    >
      <FetchedView fetched={fetched}>
        {(flow) => (
          <Content>
            {flow.includes('account_pending') ? <AccountPending /> : <Invitation />}
          </Content>
        )}
      </FetchedView>
    </QvLayout>
  );
}

const Title = ({ children }: { children: ReactNode }) => (
  <QvText type={textTypes.heading.h2SemiBold} align="center" accessibilityRole="header">
    {children}
  </QvText>
);

const Description = ({ children }: { children: ReactNode }) => (
  <QvText color="gray600" align="center">
    {children}
  </QvText>
);

const AccountPending = () => (
  <>
    <QvSpacer />
    <PendingPicture />
    <QvSpacer />
    <Title>{loc.t('mobile_payments_section_activation_verification_title')}</Title>
    <QvSpacer />
    <Description>{loc.t('mobile_payments_section_activation_verification_desc1')}</Description>
    <QvSpacer />
    <Description>{loc.t('mobile_payments_section_activation_verification_desc2')}</Description>
    <QvSpacer size={4} />
    <QvButton onPress={popScreen} testID="payments-pending">
      {loc.t('go_back_generic')}
    </QvButton>
  </>
);

function Invitation() {
  const { profile } = useGetDoctor();
  const infoUrl = getPaymentsInfoUrl(getLocalCountry().id);

  function openAccount() {
    trackEvent('dappPayments', 'pressOnActivatePaymensButton', {
      properties: { mkpl_doctor_id: String(profile.kelvoraUserId ?? '') },
    });
    openScreenWithPush(SCREEN_KEY_PAYMENTS_ONBOARDING_WEB_VIEW);
  }

  return (
    <>
      <QvSpacer />
      <Title>{loc.t('mobile_payments_section_empty_state_activation_title')}</Title>
      <QvSpacer />
      <PhonePaymentPicture />
      <QvSpacer />
      <Description>{loc.t('mobile_payments_section_empty_state_activation_desc')}</Description>
      <QvSpacer size={4} />
      <QvButton variant="primary" onPress={openAccount} testID="open-payment-account">
        {loc.t('mobile_payments_section_empty_state_activation_cta1')}
      </QvButton>
      {infoUrl && (
        <>
          <QvSpacer />
          <QvButton onPress={() => linkingUrl(infoUrl)}>
            {loc.t('mobile_payments_section_empty_state_activation_cta2')}
          </QvButton>
        </>
      )}
    </>
  );
}

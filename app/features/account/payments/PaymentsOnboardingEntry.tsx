/*
 * Decides by the flow states of the payment account what a doctor sees. An onboarded account
 * replaces this screen with the payment switches, a pending one shows a notice with a way back,
 * and any other state shows an invitation that opens the web page for onboarding. The profile is
 * asked for again on mount, and a change of the result leads to the new state by a plain render
 * or, once onboarded, by the focus effect.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics';
import { FetchedView } from '@/components/fetched/FetchedView';
import { useFetched } from '@/components/fetched/useFetched';
import { Content } from '@/components/views/Content';
import { useOnMount } from '@/core/effects';
import { linkingUrl } from '@/core/links';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { getPaymentsInfoUrl } from '@/core/markets/environments';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvLayout } from '@/design-system/layout/QvLayout';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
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
export function PaymentsOnboardingEntry() {
  // Keeps two cases apart: without a profile there is no result, while a profile without a flow
  // gives an empty list, which leads to the invitation.
  const fetched = useFetched(PAYMENTS_PROFILE, {
    select: ({ PaymentsProfile }) =>
      PaymentsProfile && (PaymentsProfile.marketplacePaymentAccountMobileFlow ?? []),
    // An empty list is a real answer here, a doctor with no account yet; treated as empty, it
    // would hide the invitation.
    isEmpty: () => false,
  });
  // False while nothing has loaded. It is looked at before the pending state, so a flow that lists
  // both 'account_pending' and 'account_onboarded' counts as onboarded.
  const isOnboarded = Boolean(fetched.data?.includes('account_onboarded'));

  useOnMount(() => trackEvent('dappPayments', 'openPaymentsEntryScreen'));
  // The account may have moved on since it was last asked for, here or on the page that opens it.
  useOnMount(() => void fetched.refresh());
  // Not before that page is closed: it would be the one to be replaced.
  useFocusEffect(
    useCallback(() => {
      // Runs on focus, and again if isOnboarded turns true while the screen has focus. The
      // useCallback matters: with a new function on each render the effect would run each time.
      if (isOnboarded) replaceScreen(SCREEN_KEY_PAYMENTS);
    }, [isOnboarded]),
  );

  // Leaves the screen blank for the moment until it is replaced, so that an onboarded doctor
  // doesn't see the invitation flash by. It comes after the hooks, which have to run on each
  // render.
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
          <Content style={styles.page}>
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
    <PendingPicture />
    <Title>{loc.t('mobile_payments_section_activation_verification_title')}</Title>
    <Description>{loc.t('mobile_payments_section_activation_verification_desc1')}</Description>
    <Description>{loc.t('mobile_payments_section_activation_verification_desc2')}</Description>
    <QvButton onPress={popScreen} testID="payments-pending">
      {loc.t('go_back_generic')}
    </QvButton>
  </>
);

/**
 * Offers the onboarding page and, if the country has an information page, a second button to it;
 * without a URL that button is left out.
 */
function Invitation() {
  const { profile } = useGetDoctor();
  const infoUrl = getPaymentsInfoUrl(getLocalCountry().id);

  // Pushes the web page on top and keeps the entry screen beneath it, which is where
  // PaymentsOnboardingPage returns to when the onboarding is finished.
  function openAccount() {
    // A missing id is sent as an empty string, since String alone would turn null into the text
    // "null".
    trackEvent('dappPayments', 'pressOnActivatePaymensButton', {
      properties: { mkpl_doctor_id: String(profile.kelvoraUserId ?? '') },
    });
    openScreenWithPush(SCREEN_KEY_PAYMENTS_ONBOARDING_WEB_VIEW);
  }

  return (
    <>
      <Title>{loc.t('mobile_payments_section_empty_state_activation_title')}</Title>
      <PhonePaymentPicture />
      <Description>{loc.t('mobile_payments_section_empty_state_activation_desc')}</Description>
      <QvButton variant="primary" onPress={openAccount} testID="open-payment-account">
        {loc.t('mobile_payments_section_empty_state_activation_cta1')}
      </QvButton>
      {infoUrl && (
        <QvButton onPress={() => linkingUrl(infoUrl)}>
          {loc.t('mobile_payments_section_empty_state_activation_cta2')}
        </QvButton>
      )}
    </>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });

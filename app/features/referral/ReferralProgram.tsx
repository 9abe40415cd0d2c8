/*
 * Shows a doctor the referral link to copy or share, with the benefit it brings. What is loaded
 * comes from one hook, whose loading and error flags decide between pulsing bars, an error with a
 * retry link, and the link itself. The benefit's text doubles as the test for a benefit: where it
 * is empty, the invitation does without one and no tutorial is offered. On the first visit the
 * tutorial opens by itself, once loading has ended and the screen has focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { useOnMount } from '@/core/effects';
import { isFirstReferralProgramVisit } from '@/core/firstVisits';
import { linkingUrl } from '@/core/links';
import { shareLink } from '@/core/links/shareLink';
import { loc } from '@/core/localisation';
import { showToast } from '@/core/logger/toasts';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvLayout } from '@/design-system/layout/QvLayout';
import { palette } from '@/design-system/palette';
import { QvButton } from '@/design-system/QvButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';
import { usePulse } from '@/design-system/usePulse';
import { popScreen } from '@/navigation';
import { copyText } from '@/platform/clipboard';

import { getInvitationText, getLocalizedBenefit } from './benefits';
import { goToTutorial } from './goToTutorial';
import { ReferralPicture } from './pictures';
import { useReferralProgram } from './useReferralProgram';

/** The doctor's own link with which colleagues join, and what comes back for it. */
export function ReferralProgram() {
  // `benefit` is missing while nothing has loaded, and for a doctor without a customer ID. The
  // empty object then gives an empty text, so that `hasBenefit` is false and no caller has to
  // check for undefined.
  const { link, termsUrl, benefit = {}, isLoading, hasError, retry } = useReferralProgram();
  const hasBenefit = getLocalizedBenefit(benefit) !== '';
  // A link left from an earlier load isn't offered during a retry or after a failure. A load that
  // succeeds without a link gives undefined here too, and so shows the error text with its retry
  // link.
  const usableLink = isLoading || hasError ? undefined : link;
  const isShown = useIsFocused();
  useOnMount(() => trackEvent('referralProgram', 'openReferralProgramScreen'));

  // As an effect event this reads the benefit of the latest render, though the effect below
  // depends on loading and focus alone. A change of the benefit by itself therefore doesn't start
  // it again.
  const explainOnFirstVisit = useEffectEvent(async () => {
    // The effect runs again whenever the focus returns; the stored flag is what ends the later
    // runs.
    if (!(await isFirstReferralProgramVisit.load())) return;
    trackEvent('referralProgram', 'openFirstTime');
    // The flag is cleared whether or not there is a benefit to explain. Nobody waits for the save,
    // and its failure is swallowed, since at worst a later visit counts as the first again.
    isFirstReferralProgramVisit.save(false).catch(() => undefined);
    if (hasBenefit) goToTutorial(benefit);
  });
  // Not over the screen that was opened meanwhile.
  useEffect(() => {
    // A load that ends behind another screen does nothing yet: the effect runs again when the
    // focus is back, and then both conditions hold.
    if (!isLoading && isShown) explainOnFirstVisit();
  }, [isLoading, isShown]);

  function share() {
    trackEvent('referralProgram', 'pressOnShareButton');
    // The sentence without a discount keeps the message from promising colleagues something that
    // the programme doesn't give at the moment.
    const invitation = loc.t(
      hasBenefit
        ? 'referral_program_invitation_message_text'
        : 'referral_program_invitation_message_text_no_discount',
    );
    // `link` can be taken as it is, because the button that calls this is disabled as long as
    // there is no usable link.
    shareLink(`${invitation} ${link}`, loc.t('referral_program_title'));
  }

  return (
    <QvLayout
      hasScroll
      safeArea
      backgroundColor={palette.white}
      testID="referral-program"
      HeaderComponent={
        <QvScreenHeader title={loc.t('referral_program_title')} align="left" onGoBack={popScreen} />
      }
      FooterComponent={
        <View style={styles.terms}>
          <QvLink size="xs" disabled={!termsUrl} onPress={() => termsUrl && linkingUrl(termsUrl)}>
            {loc.t('terms_and_conditions_generic')}
          </QvLink>
        </View>
      }
    >
      <View style={styles.content}>
        <View style={styles.picture}>
          <ReferralPicture />
        </View>
        {isLoading ? (
          <Outline heights={[20, 20, 20]} />
        ) : (
          <QvText type={textTypes.heading.h3SemiBold} align="center">
            {getInvitationText(benefit)}
          </QvText>
        )}
        <QvText align="center">{loc.t('referral_program_invitation_text2')}</QvText>
        {isLoading ? (
          <Outline heights={[50]} />
        ) : !usableLink ? (
          <View style={styles.centered}>
            <QvText color="gray600" align="center">
              {loc.t('referral_program_invitation_error_message_toast')}
            </QvText>
            <QvLink onPress={retry}>{loc.t('try_again_generic')}</QvLink>
          </View>
        ) : (
          <LinkToCopy link={usableLink} />
        )}
        <QvButton
          variant="primary"
          iconLeft={QvIcons.ActionShare}
          disabled={!usableLink}
          onPress={share}
        >
          {loc.t('referral_program_invitation_cta_primary')}
        </QvButton>
        {hasBenefit && (
          <View style={styles.centered}>
            <QvLink onPress={() => goToTutorial(benefit)}>{loc.t('how_it_works_generic')}</QvLink>
          </View>
        )}
      </View>
    </QvLayout>
  );
}

/**
 * The whole row is the button. A long address is cut to one line on the screen, while the
 * clipboard gets all of it. The toast comes after the awaited copy, so a copy that fails isn't
 * announced as done.
 */
function LinkToCopy({ link }: { link: string }) {
  async function copy() {
    trackEvent('referralProgram', 'pressOnCopyLink');
    await copyText(link);
    showToast({ message: loc.t('link_copied_generic') });
  }
  return (
    <Touchable onPress={copy} style={styles.link}>
      <View style={styles.address}>
        <QvText numberOfLines={1}>{link}</QvText>
      </View>
      <View style={styles.copy}>
        <QvIcon name={QvIcons.ActionCopy} size="sm" />
      </View>
    </Touchable>
  );
}

/** Bars that stand for what is still loading. */
function Outline({ heights }: { heights: number[] }) {
  // One opacity for the whole group, so that its bars pulse together.
  const opacity = usePulse();
  return (
    <Animated.View style={[styles.outline, { opacity }]}>
      {heights.map((height, bar) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
        <View key={bar} style={[styles.bar, { height }]} />
      ))}
    </Animated.View>
  );
}

/**
 * The link's row is 50 high, as is the bar that stands for it while loading, so the content below
 * doesn't jump when the link arrives. The copy icon's field is 50 wide and thereby square.
 */
const styles = StyleSheet.create({
  content: { padding: 16, gap: 24 },
  picture: { height: 200 },
  centered: { alignItems: 'center' },
  link: { height: 50, flexDirection: 'row', borderRadius: 4, overflow: 'hidden' },
  address: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 12,
    backgroundColor: palette.gray200,
  },
  copy: {
    width: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.gray300,
  },
  terms: { alignItems: 'center', padding: 12 },
  outline: { gap: 5 },
  bar: { borderRadius: 4, backgroundColor: palette.gray200 },
});

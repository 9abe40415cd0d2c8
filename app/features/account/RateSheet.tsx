/*
 * Shows a question with two answers in a bottom sheet and stores how it was answered. Either
 * answer tracks its tap, opens something outside the sheet and then hides the sheet. Neither
 * stores anything itself: that is left to the sheet's onBeforeClose handler, which reads a ref
 * that the positive answer sets beforehand. A sheet closed without an answer therefore goes
 * through the same handler with the ref still false.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { trackEvent } from '@/analytics';
import { CustomActionSheet } from '@/components/sheets/frames/CustomActionSheet';
import type { SheetProps } from '@/components/sheets/registry';
import { hideBottomSheet } from '@/components/sheets/show';
import { useDeviceInfo } from '@/core/device/useDeviceInfo';
import { useOnMount } from '@/core/effects';
import { linkingUrl } from '@/core/links';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { ListItem } from '@/design-system/list/ListItem';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { platformOS } from '@/platform/device';
import { settings } from '@/platform/settings';
import { rateInStore } from '@/platform/storeReview';
import { useMutation } from '@/store';
import { UPDATE_LATEST_APP_RATE_DATE } from '@/store/general/mutations';

/** Praise leads to the store, criticism to a form of the market. */
export function RateSheet({ sheetId }: SheetProps<'RATE_APP'>) {
  const { appVersion, deviceName } = useDeviceInfo();
  const { action: updateLastRating } = useMutation(UPDATE_LATEST_APP_RATE_DATE);
  // Who closes the sheet without an answer isn't asked again soon either.
  const wasPositive = useRef(false);
  useOnMount(() => trackEvent('reviewApp', 'appear'));

  // Doesn't wait for the store: the sheet starts to hide while rateInStore may still be at work,
  // and a rejected promise is swallowed so that it doesn't surface as unhandled.
  function praise() {
    trackEvent('reviewApp', 'clickGivePositiveReview');
    // Whatever isn't iOS gets the android page.
    const page = settings.storePages[platformOS === 'ios' ? 'ios' : 'android'];
    rateInStore(page).catch(() => undefined);
    // Has to come before the hiding, because noteAnswer reads the ref when the sheet closes; set
    // later, praise could be stored as false.
    wasPositive.current = true;
    hideBottomSheet(sheetId);
  }

  function criticise() {
    trackEvent('reviewApp', 'clickGiveNegativeReview');
    // A device name can hold spaces or an ampersand that would break the query: "Pixel 7" becomes
    // "Pixel%207". The index that map also passes is ignored by encodeURIComponent.
    const [version, device] = [appVersion, deviceName].map(encodeURIComponent);
    // The question mark is added here, so the market's link has to come without a query of its
    // own.
    linkingUrl(`${getLocalCountry().rateAppFeedbackLink}?app_version=${version}&device=${device}`);
    hideBottomSheet(sheetId);
  }

  // Criticism and a plain dismissal are stored alike, with wasPositive false; just the tracked
  // events tell them apart. The date is the moment of closing, in UTC.
  function noteAnswer() {
    const date = new Date().toISOString();
    updateLastRating({
      variables: { date, wasPositive: wasPositive.current, hasJustLoggedIn: false },
    });
  }

  return (
    <CustomActionSheet id={sheetId} onBeforeClose={noteAnswer}>
      <QvText type={textTypes.heading.h3SemiBold} align="center" accessibilityRole="header">
        {loc.t('mobile_app_rate_question')}
      </QvText>
      <QvSpacer size={4} />
      <Answer
        emoji="😍"
        text={loc.t('mobile_app_rate_positive_answer')}
        action={loc.t('mobile_app_rate_positive_answer_action')}
        onPress={praise}
        testID="rate-positive"
      />
      <Answer
        emoji="😔"
        text={loc.t('mobile_app_rate_negative_answer')}
        action={loc.t('mobile_app_rate_negative_answer_action')}
        onPress={criticise}
        testID="rate-negative"
      />
    </CustomActionSheet>
  );
}

interface AnswerProps {
  emoji: string;
  text: string;
  action: string;
  onPress: () => void;
  testID: string;
}

const Answer = ({ emoji, text, action, onPress, testID }: AnswerProps) => (
  <ListItem
    size="md"
    onPress={onPress}
    testID={testID}
    renderLeft={<QvText style={styles.emoji}>{emoji}</QvText>}
    renderRight={<QvIcon name={QvIcons.CaretCaretRight} color="gray500" />}
  >
    <QvText numberOfLines={2}>{text}</QvText>
    <QvText type={textTypes.body.smallRegular} color="gray600" numberOfLines={2}>
      {action}
    </QvText>
  </ListItem>
);

const styles = StyleSheet.create({
  emoji: { fontSize: 30, lineHeight: 40 },
});

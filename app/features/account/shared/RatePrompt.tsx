import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { useDeviceInfo } from '@/core/device/useDeviceInfo';
import { useOnMount } from '@/core/effects';
import { linkingUrl } from '@/core/links';
import { loc } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import { FB_REMOTE_CONFIG_REGISTRY, isFeatureToggleActive } from '@/core/remoteConfig';
import { ListItem } from '@/design-system/list/ListItem';
import { Modal } from '@/design-system/Modal';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { platformOS } from '@/platform/device';
import { settings } from '@/platform/settings';
import { rateInStore } from '@/platform/storeReview';
import { useMutation, useQuery } from '@/store';
import { UPDATE_LATEST_APP_RATE_DATE } from '@/store/general/mutations';
import { GET_LATEST_APP_RATE_DATE } from '@/store/general/queries';
import { useSessionReducer } from '@/store/sessionState';

import { getShouldShowRating } from './ratingTimes';

/** The screen that the user came for shows first. */
const DELAY = 500;

/** Asks now and then how the app is: once a run at most, and not again soon after an answer. */
export function RatePrompt() {
  const [isVisible, setIsVisible] = useState(false);
  const [dispatch, { shownAlreadyInThisSession }] = useSessionReducer('rating');
  const last = useQuery(GET_LATEST_APP_RATE_DATE).data;
  const { action: updateLastRating } = useMutation(UPDATE_LATEST_APP_RATE_DATE);
  const { rateAppFeedbackLink } = getLocalCountry();

  const canAsk = Boolean(last && rateAppFeedbackLink && !shownAlreadyInThisSession);
  useFocusEffect(
    useCallback(() => {
      if (!canAsk || !last || !getShouldShowRating(last)) return;
      if (!isFeatureToggleActive(FB_REMOTE_CONFIG_REGISTRY.showRatingPanel)) return;
      const timer = setTimeout(() => {
        setIsVisible(true);
        dispatch('SET_SHOWN_IN_SESSION', true);
      }, DELAY);
      return () => clearTimeout(timer);
    }, [canAsk, last, dispatch]),
  );

  function close(wasPositive = false) {
    setIsVisible(false);
    const date = new Date().toISOString();
    updateLastRating({ variables: { date, wasPositive, hasJustLoggedIn: false } });
  }

  return (
    <Modal isVisible={isVisible} onClose={() => close()}>
      <Question feedbackLink={rateAppFeedbackLink ?? ''} onAnswer={close} />
    </Modal>
  );
}

interface QuestionProps {
  feedbackLink: string;
  onAnswer: (wasPositive: boolean) => void;
}

function Question({ feedbackLink, onAnswer }: QuestionProps) {
  const { appVersion, deviceName } = useDeviceInfo();
  useOnMount(() => trackEvent('reviewApp', 'appear'));

  function praise() {
    trackEvent('reviewApp', 'clickGivePositiveReview');
    const page = settings.storePages[platformOS === 'ios' ? 'ios' : 'android'];
    rateInStore(page).catch(() => undefined);
    onAnswer(true);
  }

  function criticise() {
    trackEvent('reviewApp', 'clickGiveNegativeReview');
    const about = new URLSearchParams({ app_version: appVersion, device: deviceName });
    linkingUrl(`${feedbackLink}?${about}`);
    onAnswer(false);
  }

  return (
    <View style={styles.card} testID="rate-prompt">
      <QvText type={textTypes.heading.h3SemiBold} align="center" accessibilityRole="header">
        {loc.t('mobile_app_rate_question')}
      </QvText>
      <QvSpacer />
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
    </View>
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
  card: { width: '100%', maxWidth: 500, alignSelf: 'center', paddingVertical: 24 },
  emoji: { fontSize: 30, lineHeight: 40 },
});

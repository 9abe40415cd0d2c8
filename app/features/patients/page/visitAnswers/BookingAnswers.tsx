/*
 * Shows the questions and answers of a booking, then asks whether they were enough. Opening the
 * screen sends one tracking event at once and another after a delay. The survey below the answers
 * keeps its own state and replaces itself with either a suggestion to call or a thank-you. It
 * appears only when a phone is known, since calling is what it may suggest.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { trackEvent } from '@/analytics';
import { ResponsiveContainer } from '@/components/layout/ResponsiveContainer';
import { StretchedScrollView } from '@/components/list/StretchedScrollView';
import { Background } from '@/components/views/Background';
import { useOnMount } from '@/core/effects';
import { linkingUrl, linkTo } from '@/core/links';
import { loc } from '@/core/localisation';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { ScreenTitle } from '@/design-system/headers/ScreenTitle';
import { ListItem } from '@/design-system/list/ListItem';
import { ListItemSubtitle, ListItemTitle } from '@/design-system/list/listItemTexts';
import { QvButton } from '@/design-system/QvButton';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { QvSpacer } from '@/design-system/QvSpacer';
import { popScreen } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_PATIENT_ANSWERS } from '@/navigation/screens/patients';

const label = 'doctor_app_answers';
/**
 * In milliseconds; the name of the event's property, `3_seconds_passed`, repeats this number and
 * has to change with it.
 */
const READING_TIME = 3000;

/**
 * Both reading events share one name and differ only in their properties.
 */
const trackReading = (properties: Record<string, boolean>) =>
  trackEvent('bookingRulesQuestions', 'answersAnswersShown', { label, properties });

/** What a patient has answered when they booked. */
export function BookingAnswers({
  patientAnswers,
  phone,
}: ScreenParams[typeof SCREEN_KEY_PATIENT_ANSWERS]) {
  useOnMount(() => {
    trackReading({ answers_buttons_shown: true });
    // Also counts for who has left by then.
    setTimeout(() => trackReading({ '3_seconds_passed': true }), READING_TIME);
  });
  // A link can open the screen, with any text in place of the answers.
  const answers = Array.isArray(patientAnswers) ? patientAnswers : [];

  // Anything but an array was turned into an empty list above, so `map` can't fail on it; the
  // screen then shows its header and, given a phone, the survey.
  return (
    <Background type="secondary">
      <QvHeader
        size="md"
        align="left"
        safeArea
        onGoBack={popScreen}
        renderContent={<ScreenTitle>{loc.t('questions_modal_answers_header')}</ScreenTitle>}
      />
      <StretchedScrollView>
        <ResponsiveContainer testID="patient-answers">
          {answers.map(({ questionId, questionTitle, answerInput }) => (
            <View key={questionId}>
              <ListItem testID="patient-answer">
                <ListItemTitle numberOfLines={undefined}>{questionTitle}</ListItemTitle>
                <QvSpacer />
                <ListItemSubtitle numberOfLines={undefined}>{answerInput}</ListItemSubtitle>
              </ListItem>
              <QvDivider />
            </View>
          ))}
          <QvSpacer />
          {Boolean(phone) && <Survey phone={phone as string} />}
        </ResponsiveContainer>
      </StretchedScrollView>
    </Background>
  );
}

/**
 * Starts undecided and shows the question. Either answer swaps the question for its reply, and
 * nothing leads back, so a new choice takes a new mount.
 */
function Survey({ phone }: { phone: string }) {
  const [answer, setAnswer] = useState<'more' | 'enough'>();
  if (answer === 'more') return <CallSuggestion phone={phone} />;
  if (answer === 'enough') return <Thanks />;

  // The state changes before the event is sent, so the reply doesn't wait for tracking.
  function askForMore() {
    setAnswer('more');
    trackEvent('bookingRulesQuestions', 'answersNeedMoreInfoClicked', { label });
  }
  function beContent() {
    setAnswer('enough');
    trackEvent('bookingRulesQuestions', 'answersEnoughInfoClicked', { label });
  }
  // Follow the handlers here, not the text keys, which run crosswise: the `survey_yes` button
  // means more is needed and leads to the `survey_no_call` text, while `survey_no` leads to the
  // `survey_yes_thank_you` ones.
  return (
    <ListItem testID="more-info-cta">
      <ListItemTitle numberOfLines={undefined}>
        {loc.t('questions_modal_answers_survey')}
      </ListItemTitle>
      <QvSpacer size={4} />
      <QvButton onPress={askForMore} testID="more-info-cta-show-more-button">
        {loc.t('questions_modal_answers_survey_yes')}
      </QvButton>
      <QvSpacer size={2} />
      <QvButton onPress={beContent} testID="more-info-cta-enough-button">
        {loc.t('questions_modal_answers_survey_no')}
      </QvButton>
    </ListItem>
  );
}

/**
 * The number is both the link's text and its target: a press hands it to the device as a telephone
 * link.
 */
const CallSuggestion = ({ phone }: { phone: string }) => (
  <ListItem testID="more-info">
    <ListItemTitle numberOfLines={undefined}>
      {loc.t('questions_modal_answers_survey_no_call')}
    </ListItemTitle>
    <QvSpacer />
    <QvLink iconName={QvIcons.ActionPhone} onPress={() => linkingUrl(linkTo.tel(phone))}>
      {phone}
    </QvLink>
  </ListItem>
);

/**
 * Ends the survey; there is nothing to press here.
 */
const Thanks = () => (
  <ListItem testID="enough-info">
    <ListItemTitle numberOfLines={undefined}>
      {loc.t('questions_modal_answers_survey_yes_thank_you1')}
    </ListItemTitle>
    <QvSpacer />
    <ListItemSubtitle numberOfLines={undefined}>
      {loc.t('questions_modal_answers_survey_yes_thank_you2')}
    </ListItemSubtitle>
  </ListItem>
);

import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { trackEvent } from '@/analytics';
import { Background } from '@/components/views/Background';
import { WebPage } from '@/components/webPage/WebPage';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { holdRelaunch } from '@/core/session/relaunch';
import { getUserIsLoggedIn } from '@/core/session/tokens';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useSystemBack } from '@/design-system/useSystemBack';
import { popScreen } from '@/navigation';
import type { AI_ASSISTANT_RECORDER_SCREEN_KEY, RecordScreens } from '@/navigation/screens/records';
import { showAlert } from '@/platform/alert';
import { useLitScreen } from '@/platform/keepAwake';

/** What the page says. */
const RECORDING_FINISHED = 'recording-finished';
const CLOSE_RECORDING = 'close-recording';

const askToStop = (stop: () => void) =>
  showAlert(
    loc.t('ai_assistant_in_doctors_app_recorder_stop_confirmation_title'),
    loc.t('ai_assistant_in_doctors_app_recorder_stop_confirmation_message'),
    [
      {
        text: loc.t('ai_assistant_in_doctors_app_recorder_stop_confirmation_cta2'),
        style: 'cancel',
      },
      { text: loc.t('close_go_back'), style: 'destructive', onPress: stop },
    ],
  );

/**
 * A message or link that is opened during a visit would take the recorder away, and with it all that was
 * said. What this returns lets the screen go without a question; a logout never asks.
 */
function useStaying() {
  const navigation = useNavigation();
  const mayGo = useRef(false);
  const letGo = () => {
    mayGo.current = true;
  };
  useOnMount(() =>
    navigation.addListener('beforeRemove', (event) => {
      if (mayGo.current || !getUserIsLoggedIn()) return;
      event.preventDefault();
      askToStop(() => {
        letGo();
        navigation.dispatch(event.data.action);
      });
    }),
  );
  return letGo;
}

/** The page that records a visit and writes its notes. */
export function AIAssistantRecorder({
  recorderUrl,
  onGoBack,
}: RecordScreens[typeof AI_ASSISTANT_RECORDER_SCREEN_KEY]) {
  useOnMount(() => trackEvent('dappAIAssistant', 'openRecorderTool'));
  useLitScreen();
  // The page has a session of its own, and goes on when the app's has expired.
  useOnMount(holdRelaunch);
  const letGo = useStaying();

  function close({ shouldNavigateToSummary = false } = {}) {
    trackEvent('dappAIAssistant', 'closeRecorderTool');
    letGo();
    popScreen();
    onGoBack(shouldNavigateToSummary);
  }
  useSystemBack(true, () => askToStop(close));

  function onMessage(text: string) {
    if (text === CLOSE_RECORDING) close();
    if (text !== RECORDING_FINISHED) return;
    trackEvent('dappAIAssistant', 'finishRecording');
    close({ shouldNavigateToSummary: true });
  }

  return (
    <Background type="secondary" testID="ai-recorder">
      <QvHeader
        safeArea
        onClose={close}
        renderContent={
          <QvText type={textTypes.heading.h3SemiBold} numberOfLines={1} accessibilityRole="header">
            {loc.t('ai_assistant_in_doctors_app_congrats_header')}
          </QvText>
        }
      />
      <WebPage uri={recorderUrl} onMessage={onMessage} testID="ai-recorder-page" />
    </Background>
  );
}

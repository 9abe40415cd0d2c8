import { trackEvent } from '@/analytics';
import { Background } from '@/components/views/Background';
import { WebPage } from '@/components/webPage/WebPage';
import { useOnMount } from '@/core/effects';
import { loc } from '@/core/localisation';
import { QvHeader } from '@/design-system/headers/QvHeader';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { useSystemBack } from '@/design-system/useSystemBack';
import { popScreen } from '@/navigation';
import type { AI_ASSISTANT_RECORDER_SCREEN_KEY, RecordScreens } from '@/navigation/screens/records';

/** What the page says. */
const RECORDING_FINISHED = 'recording-finished';
const CLOSE_RECORDING = 'close-recording';

/** The page that records a visit and writes its notes. */
export function AIAssistantRecorder({
  recorderUrl,
  onGoBack,
}: RecordScreens[typeof AI_ASSISTANT_RECORDER_SCREEN_KEY]) {
  useOnMount(() => trackEvent('dappAIAssistant', 'openRecorderTool'));

  function close({ shouldNavigateToSummary = false } = {}) {
    trackEvent('dappAIAssistant', 'closeRecorderTool');
    popScreen();
    onGoBack(shouldNavigateToSummary);
  }
  useSystemBack(true, close);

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

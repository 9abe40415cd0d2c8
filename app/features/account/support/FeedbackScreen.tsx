import { useState } from 'react';

import { TextField } from '@/components/inputs/TextField';
import { QvSpinner } from '@/components/QvSpinner';
import { useFormSave } from '@/components/saving/useFormSave';
import { Content } from '@/components/views/Content';
import { getAppVersion } from '@/core/appVersion';
import { loc } from '@/core/localisation';
import { showToast } from '@/core/logger';
import { QvScreenHeader } from '@/design-system/headers/QvScreenHeader';
import { QvLayout } from '@/design-system/layout/QvLayout';
import { palette } from '@/design-system/palette';
import { QvLink } from '@/design-system/QvLink';
import { QvSpacer } from '@/design-system/QvSpacer';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { popScreen } from '@/navigation';
import { useLeaveQuestion } from '@/navigation/leaving';
import { SCREEN_KEY_FEEDBACK } from '@/navigation/screens/account';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { platformOS } from '@/platform/device';
import { useMutation, useQuery } from '@/store';
import { SEND_FEEDBACK } from '@/store/user/mutations';
import { GET_PROFILE } from '@/store/user/queries';

import { getFeedbackMessage } from './feedbackMessage';

/** A free text to customer service. */
export function FeedbackScreen({ comment: typed = '' }: { comment?: string }) {
  const [comment, setComment] = useState(typed);
  useLeaveQuestion(comment !== '');
  const profile = useQuery(GET_PROFILE).data?.getProfile;
  const { action: sendFeedback } = useMutation(SEND_FEEDBACK);
  const { isSaving, save } = useFormSave();
  const close = useCloseScreen();

  async function send() {
    if (!profile) return;
    const appVersion = await getAppVersion();
    const input = getFeedbackMessage({ profile, appVersion, system: platformOS, comment });
    await sendFeedback({ variables: { input } });
    showToast({ message: loc.t('mobile_send_feedback_successfull_message') });
    close();
  }
  const submit = () => {
    if (comment && profile) save(send, { screenId: SCREEN_KEY_FEEDBACK, params: { comment } });
  };

  return (
    <QvLayout
      hasScroll
      backgroundColor={palette.white}
      testID="feedback-screen"
      HeaderComponent={
        <QvScreenHeader
          align="left"
          onGoBack={popScreen}
          title={loc.t('mobile_main_menu_settings_send_feedback')}
          ContentRight={
            <QvLink
              emphasis="medium"
              disabled={!comment || isSaving}
              onPress={submit}
              testID="send-button"
            >
              {loc.t('send')}
            </QvLink>
          }
        />
      }
    >
      {isSaving ? (
        <QvSpinner />
      ) : (
        <Content>
          <QvSpacer size={4} />
          <QvText type={textTypes.heading.h3SemiBold}>
            {loc.t('mobile_main_menu_settings_send_feedback_reason_issue_found')}
          </QvText>
          <QvSpacer size={3} />
          <TextField
            multiline
            value={comment}
            onChangeText={setComment}
            returnKeyType="send"
            blurOnSubmit
            onSubmitEditing={submit}
            accessibilityLabel={loc.t('chat_for_doctors_cs_new_ticket_title')}
            placeholder={loc.t('chat_for_doctors_cs_new_ticket_title')}
            testID="comment-textarea"
          />
        </Content>
      )}
    </QvLayout>
  );
}

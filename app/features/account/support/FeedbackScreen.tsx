import { FormTextField } from '@/components/inputs/formFields';
import { FormPage } from '@/components/saving/FormPage';
import { formAbout } from '@/components/saving/formMemory';
import { SaveLink } from '@/components/saving/SaveLink';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { getAppVersion } from '@/core/appVersion';
import { loc } from '@/core/localisation';
import { showToast } from '@/core/logger';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { SCREEN_KEY_FEEDBACK } from '@/navigation/screens/account';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { platformOS } from '@/platform/device';
import { getStoreClient, useMutation } from '@/store';
import { SEND_FEEDBACK } from '@/store/user/mutations';
import { GET_PROFILE } from '@/store/user/queries';

import { getFeedbackMessage } from './feedbackMessage';

const feedbackAbout = formAbout<{ comment: string }>('feedback');

async function readProfile() {
  const client = await getStoreClient();
  const profile = (await client.query({ query: GET_PROFILE })).data?.getProfile;
  if (!profile) throw new Error(loc.t('mobile_app_doctors_general_error_message'));
  return profile;
}

/** A free text to customer service. */
export function FeedbackScreen() {
  const { action: sendFeedback } = useMutation(SEND_FEEDBACK);
  const close = useCloseScreen();
  const { form } = useSavedForm({
    about: feedbackAbout(),
    place: { screenId: SCREEN_KEY_FEEDBACK, params: {} },
    start: { comment: '' },
    validate: ({ comment }) => ({ comment: comment ? undefined : loc.t('field_required_generic') }),
    async send({ comment }) {
      const [profile, appVersion] = await Promise.all([readProfile(), getAppVersion()]);
      const input = getFeedbackMessage({ profile, appVersion, system: platformOS, comment });
      await sendFeedback({ variables: { input } });
      showToast({ message: loc.t('mobile_send_feedback_successfull_message') });
    },
    onSaved: () => close(),
  });

  return (
    <FormPage
      form={form}
      title={loc.t('mobile_main_menu_settings_send_feedback')}
      saveLink={<SaveLink text={loc.t('send')} testID="send-button" />}
      testID="feedback-screen"
    >
      <QvText type={textTypes.heading.h3SemiBold}>
        {loc.t('mobile_main_menu_settings_send_feedback_reason_issue_found')}
      </QvText>
      <FormTextField
        name="comment"
        last
        multiline
        blurOnSubmit
        accessibilityLabel={loc.t('chat_for_doctors_cs_new_ticket_title')}
        placeholder={loc.t('chat_for_doctors_cs_new_ticket_title')}
        testID="comment-textarea"
      />
    </FormPage>
  );
}

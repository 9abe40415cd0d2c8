/*
 * Shows a form with one comment and sends it to customer service with the user's profile, the
 * app's version and the platform. useSavedForm gets the rules: validate refuses an empty comment,
 * send does the sending, and onSaved closes the screen. Most of the care goes into not sending
 * twice unasked: send notes the comment just before the mutation, and when it finds such a note
 * later it stops with Undecided, which brings up a question. A ref carries the user's yes from
 * that question into the next call of send.
 */
import { useRef } from 'react';

import { FormTextField } from '@/components/inputs/formFields';
import { FormPage } from '@/components/saving/FormPage';
import { formAbout } from '@/components/saving/formMemory';
import { SaveLink } from '@/components/saving/SaveLink';
import { Undecided } from '@/components/saving/tellFailedSave';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { getAppVersion } from '@/core/appVersion';
import { loc } from '@/core/localisation';
import { showToast } from '@/core/logger';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { SCREEN_KEY_FEEDBACK } from '@/navigation/screens/account';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { showAlert } from '@/platform/alert';
import { platformOS } from '@/platform/device';
import { getStoreClient, useMutation } from '@/store';
import { SEND_FEEDBACK } from '@/store/user/mutations';
import { GET_PROFILE } from '@/store/user/queries';

import { getFeedbackMessage } from './feedbackMessage';

const feedbackAbout = formAbout<{ comment: string }, string>('feedback');

/**
 * Asks the store's client directly, since it runs inside send, where hooks can't be called. An
 * answer without a profile throws, so no message goes out without its sender.
 */
async function readProfile() {
  const client = await getStoreClient();
  const profile = (await client.query({ query: GET_PROFILE })).data?.getProfile;
  if (!profile) throw new Error(loc.t('mobile_app_doctors_general_error_message'));
  return profile;
}

/** Only customer service sees what has arrived there. */
const askToRepeat = (repeat: () => void) =>
  showAlert('', loc.t('message_may_have_arrived'), [
    { text: loc.t('cancel'), style: 'cancel' },
    { text: loc.t('send'), onPress: repeat },
  ]);

/** A free text to customer service. */
export function FeedbackScreen() {
  const { action: sendFeedback } = useMutation(SEND_FEEDBACK);
  const close = useCloseScreen();
  // A ref and not state, because send has to see the new value at once when it is called again,
  // without a render in between.
  const isToBeRepeated = useRef(false);
  const { form } = useSavedForm({
    about: feedbackAbout(),
    place: { screenId: SCREEN_KEY_FEEDBACK, params: {} },
    start: { comment: '' },
    isNew: true,
    validate: ({ comment }) => ({ comment: comment ? undefined : loc.t('field_required_generic') }),
    async send({ comment }, { sent, noteSent }) {
      // A value in sent stands for an attempt that got as far as noteSent, so its message may have
      // arrived. Unless the user has just agreed to a repeat, the attempt ends here, before
      // anything is read or sent.
      if (sent !== undefined && !isToBeRepeated.current) {
        throw new Undecided(loc.t('message_may_have_arrived'), (sendAgain) =>
          askToRepeat(() => {
            // Has to be set before sendAgain leads back into send, or the same question would come
            // up again.
            isToBeRepeated.current = true;
            sendAgain();
          }),
        );
      }
      // The yes is good for one attempt: if this one fails after being noted, the next asks again.
      isToBeRepeated.current = false;
      // Both are read before noteSent, so a failure here adds no note of a message that was never
      // sent.
      const [profile, appVersion] = await Promise.all([readProfile(), getAppVersion()]);
      const input = getFeedbackMessage({ profile, appVersion, system: platformOS, comment });
      // Noted before the mutation and not after it: when the answer gets lost, the note is already
      // there.
      noteSent(comment);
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

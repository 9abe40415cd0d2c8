/*
 * Lets a practice write the public reply to a review, as a clinic or as a doctor. The form is kept
 * under the review's ID and remembers which text was last sent. A repeated try first reads the
 * review, so that a reply that did arrive isn't published twice and an outdated one is deleted
 * before the new one goes out. Saving leads on to the list of reviews.
 */
import { View } from 'react-native';

import { trackEvent } from '@/analytics';
import { formAbout } from '@/components/saving/formMemory';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { loc } from '@/core/localisation';
import { success } from '@/core/logger';
import { FormInputField } from '@/design-system/forms/FormInputField';
import { QvDivider } from '@/design-system/QvDivider';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { openScreenWithPush } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_OPINION_REPLY, SCREEN_KEY_OPINIONS } from '@/navigation/screens/account';
import { useLeadOn } from '@/navigation/useLeadOn';
import { useMutation } from '@/store';
import { REPLY_OPINION, REPLY_OPINION_FACILITY } from '@/store/reviews/mutations';

import { ReviewForm } from './ReviewForm';
import { ReviewTexts } from './ReviewTexts';
import { readReview } from './readReview';
import { useReplyDeletion } from './useReplyDeletion';

type ReplyParams = ScreenParams[typeof SCREEN_KEY_OPINION_REPLY];

/**
 * The second type is the note that `send` leaves behind: the text of the reply, to be compared
 * with what the review shows later.
 */
const replyAbout = formAbout<{ reply: string }, string>('reviewReply');

/** The practice's public answer to a review. */
export function ReplyScreen(card: ReplyParams) {
  const { opinionId, facilityId } = card;
  const { action: replyAsDoctor } = useMutation(REPLY_OPINION);
  const { action: replyAsClinic } = useMutation(REPLY_OPINION_FACILITY);
  const deleteReply = useReplyDeletion(facilityId);
  const leadOn = useLeadOn();

  async function publish(reply: string) {
    // The facility's ID decides who answers. The two mutations take different inputs: the clinic's
    // names its author, the doctor's holds the text alone.
    if (facilityId) {
      const input = { content: reply, author_id: facilityId, author_type: 'Facility' } as const;
      await replyAsClinic({ variables: { opinionId, facilityId, input } });
    } else {
      await replyAsDoctor({ variables: { opinionId, input: { answer: reply } } });
    }
  }

  const { form } = useSavedForm({
    about: replyAbout(opinionId),
    place: { screenId: SCREEN_KEY_OPINION_REPLY, params: card },
    start: { reply: '' },
    isNew: true,
    // An empty reply is refused here. `send` relies on that, since a text that isn't empty can't
    // equal the missing reply of an unanswered review.
    validate: ({ reply }) => ({
      reply: reply ? undefined : loc.t('qvw_opinions_modal_reply_input_error'),
    }),
    async send({ reply }, { sent, noteSent }) {
      // Without a note nothing was sent before, so the first try skips the reading and goes
      // straight to publishing.
      const review = sent === undefined ? undefined : await readReview(card);
      const arrived = review?.opinion_answer?.content;
      // Say "Thanks" was sent and the connection broke. If the review now shows "Thanks" and the
      // form still says so, nothing is published again. If the form says "Thank you" by now, the
      // old reply is deleted first.
      if (arrived !== reply) {
        // A review takes one reply: the one of an earlier try gives way.
        if (review && arrived === sent) {
          // The note stays with the old text until the deletion is through; if that fails, the
          // next try can still recognise the reply as its own.
          noteSent(sent);
          await deleteReply(review);
        }
        // Noted before the request, because a request that fails here may still have reached the
        // server.
        noteSent(reply);
        await publish(reply);
      }
      trackEvent('opinions', 'sendOpinionReply');
      success({ message: loc.t('qvw_opinions_confirm_reply'), asToast: true });
    },
    onSaved: () => leadOn(() => openScreenWithPush(SCREEN_KEY_OPINIONS)),
  });

  return (
    <ReviewForm title={loc.t('qvw_opinions_modal_reply_heading')} form={form}>
      <View>
        <ReviewTexts {...card} canClose />
      </View>
      <QvDivider />
      <QvText type={textTypes.heading.h3SemiBold}>
        {loc.t('qvw_opinions_modal_reply_input_heading')}
      </QvText>
      <FormInputField
        name="reply"
        multiline
        accessibilityLabel={loc.t('qvw_opinions_modal_reply_input_heading')}
        style={{ minHeight: 100 }}
        testID="review-reply"
      />
      <QvText color="gray600">{loc.t('qvw_opinions_modal_reply_input_helper')}</QvText>
    </ReviewForm>
  );
}

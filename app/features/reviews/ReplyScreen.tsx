import { trackEvent } from '@/analytics';
import { useFormSave } from '@/components/saving/useFormSave';
import { loc } from '@/core/localisation';
import { success } from '@/core/logger';
import { FormInputField } from '@/design-system/forms/FormInputField';
import { useForm } from '@/design-system/forms/useForm';
import { QvDivider } from '@/design-system/QvDivider';
import { QvSpacer } from '@/design-system/QvSpacer';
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

type ReplyParams = ScreenParams[typeof SCREEN_KEY_OPINION_REPLY];

/** The practice's public answer to a review. */
export function ReplyScreen({ reply: typed = '', ...card }: ReplyParams) {
  const { opinionId, facilityId } = card;
  const { action: replyAsDoctor } = useMutation(REPLY_OPINION);
  const { action: replyAsClinic } = useMutation(REPLY_OPINION_FACILITY);
  const { isSaving, save } = useFormSave();
  const leadOn = useLeadOn();
  const form = useForm({
    defaultValues: { reply: typed },
    validate: ({ reply }) => ({
      reply: reply ? undefined : loc.t('qvw_opinions_modal_reply_input_error'),
    }),
  });

  async function send(reply: string) {
    if (facilityId) {
      const input = { content: reply, author_id: facilityId, author_type: 'Facility' } as const;
      await replyAsClinic({ variables: { opinionId, facilityId, input } });
    } else {
      await replyAsDoctor({ variables: { opinionId, input: { answer: reply } } });
    }
    trackEvent('opinions', 'sendOpinionReply');
    success({ message: loc.t('qvw_opinions_confirm_reply'), asToast: true });
    leadOn(() => openScreenWithPush(SCREEN_KEY_OPINIONS));
  }

  return (
    <ReviewForm
      title={loc.t('qvw_opinions_modal_reply_heading')}
      form={form}
      isSending={isSaving}
      onSubmit={({ reply }) =>
        save(() => send(reply), {
          screenId: SCREEN_KEY_OPINION_REPLY,
          params: { ...card, reply },
        })
      }
    >
      <ReviewTexts {...card} canClose />
      <QvSpacer size={4} />
      <QvDivider />
      <QvSpacer size={4} />
      <QvText type={textTypes.heading.h3SemiBold}>
        {loc.t('qvw_opinions_modal_reply_input_heading')}
      </QvText>
      <QvSpacer size={2} />
      <FormInputField
        name="reply"
        multiline
        accessibilityLabel={loc.t('qvw_opinions_modal_reply_input_heading')}
        style={{ minHeight: 100 }}
        testID="review-reply"
      />
      <QvSpacer size={2} />
      <QvText color="gray600">{loc.t('qvw_opinions_modal_reply_input_helper')}</QvText>
    </ReviewForm>
  );
}

import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { ActionSheet, type ActionSheetHandle } from '@/components/modal/ActionSheet';
import { useOneAtATime } from '@/components/saving/useOneAtATime';
import { format } from '@/core/dates/formatting';
import { loc } from '@/core/localisation';
import { success } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { getInitials } from '@/core/utils/validators';
import { PhotoAvatar } from '@/design-system/avatars/PhotoAvatar';
import { palette } from '@/design-system/palette';
import { QvBadge } from '@/design-system/QvBadge';
import { QvButton } from '@/design-system/QvButton';
import { QvDivider } from '@/design-system/QvDivider';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_OPINION_REPLY, SCREEN_KEY_OPINION_REPORT } from '@/navigation/screens/account';
import { useMutation } from '@/store';
import { DELETE_OPINION_REPLY, DELETE_OPINION_REPLY_FACILITY } from '@/store/reviews/mutations';
import type { Review, ReviewAnswer } from '@/store/reviews/types';

import { explainReports } from './explainReports';
import { ReviewTexts } from './ReviewTexts';
import { ShowMore } from './ShowMore';

interface ReviewCardProps {
  review: Review;
  /** Of a clinic's review. */
  facilityId?: string;
  /** The user leaves for a page about this review. */
  onLeave: () => void;
  /** Brings the card up to date. */
  onChange: () => Promise<unknown>;
}

export function ReviewCard({ review, facilityId, onLeave, onChange }: ReviewCardProps) {
  const menu = useRef<ActionSheetHandle>(null);
  const deleteReply = useDeleteReply(review, facilityId, onChange);
  const card = {
    opinionId: review.id,
    facilityId,
    authorName: review.signature_data?.signature ?? '',
    authorComment: review.comment ?? '',
    opinionDate: review.opinion_date ? format(review.opinion_date, 'DD/MM/YYYY') : '',
    opinionRating: review.opinion_rating ?? undefined,
  };
  const open = (screen: typeof SCREEN_KEY_OPINION_REPLY | typeof SCREEN_KEY_OPINION_REPORT) => {
    onLeave();
    openScreenWithPush(screen, card);
  };

  const actions = [
    {
      title: loc.t('qvw_opinions_actions_report_opinion'),
      destructive: true,
      action: () => open(SCREEN_KEY_OPINION_REPORT),
    },
    ...(review.opinion_answer?.can_be_deleted
      ? [{ title: loc.t('qvw_opinions_actions_delete'), action: deleteReply }]
      : []),
  ];

  return (
    <>
      <View style={styles.card} testID={`opinion-card-${review.id}`}>
        <ReviewTexts
          {...card}
          actions={
            <>
              {review.can_be_answered && (
                <QvButton
                  variant="primary"
                  emphasis="low"
                  size="sm"
                  onPress={() => open(SCREEN_KEY_OPINION_REPLY)}
                  testID="reply-review"
                >
                  {loc.t('qvw_opinions_button_reply')}
                </QvButton>
              )}
              {!review.is_reported && (
                <QvIcon
                  name={QvIcons.ActionDotMenu}
                  accessibilityLabel={loc.t('qvw_opinions_actions_report_opinion')}
                  onPress={() => menu.current?.show()}
                  testID="review-menu"
                />
              )}
            </>
          }
        />
        {review.is_reported && (
          <View style={styles.reported}>
            <QvBadge color="yellow" emphasis="low">
              {loc.t('qvw_opinions_report_label')}
            </QvBadge>
            <QvIcon
              name={QvIcons.ActionInfo}
              color="gray600"
              size="sm"
              accessibilityLabel={loc.t('qvw_opinions_report_tooltip_header')}
              onPress={explainReports}
            />
          </View>
        )}
        {review.opinion_answer?.content ? <Answer answer={review.opinion_answer} /> : null}
        <ActionSheet ref={menu} options={actions} />
      </View>
      <QvDivider />
    </>
  );
}

function useDeleteReply(
  { id, opinion_answer }: Review,
  facilityId: string | undefined,
  onChange: () => Promise<unknown>,
) {
  const { action: deleteOfDoctor } = useMutation(DELETE_OPINION_REPLY);
  const { action: deleteOfClinic } = useMutation(DELETE_OPINION_REPLY_FACILITY);
  const { run } = useOneAtATime();

  async function deleteReply() {
    const opinionAnswerId = opinion_answer?.opinion_answer_id ?? 0;
    if (facilityId) await deleteOfClinic({ variables: { opinionAnswerId, facilityId } });
    else await deleteOfDoctor({ variables: { opinionId: id } });
    trackEvent('opinions', 'deleteOpinionReply');
    success({ message: loc.t('qvw_opinions_confirm_delete'), asToast: true });
    await onChange();
  }
  return () => void run(deleteReply, tellNetworkFailure);
}

const Answer = ({
  answer: { content, author_name, author_photo_src },
}: {
  answer: ReviewAnswer;
}) => (
  <View style={styles.answer}>
    <View style={styles.answerAuthor}>
      <PhotoAvatar
        size="sm"
        color="blue"
        uri={author_photo_src ?? undefined}
        text={getInitials(author_name).slice(0, 2)}
      />
      <QvText numberOfLines={4} style={{ flex: 1 }}>
        {author_name}
      </QvText>
    </View>
    <ShowMore text={content} isOpenAtFirst canClose />
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 16, backgroundColor: palette.white },
  reported: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  answer: {
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.gray300,
    backgroundColor: palette.gray100,
  },
  answerAuthor: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
});

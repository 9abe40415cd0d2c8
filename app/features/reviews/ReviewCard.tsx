/*
 * Draws one review in the list: its texts, the actions open to the user, a badge when it is
 * reported and the practice's reply. The card starts from the review the list gave it and, once
 * the parent says it was handled, asks for that review again and draws the newer answer. Replying
 * and reporting both go through open, which tells the parent first and then pushes a screen with
 * the card's data. Deleting a reply runs in ReviewMenu, which calls the same onHandle.
 */
import { StyleSheet, View } from 'react-native';

import { format } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getInitials, toCapitals } from '@/core/utils/texts';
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
import { useQuery } from '@/store';
import { GET_OPINION_BY_ID } from '@/store/reviews/queries';
import type { Review, ReviewAnswer } from '@/store/reviews/types';

import { explainReports } from './explainReports';
import { ReviewMenu } from './ReviewMenu';
import { ReviewTexts } from './ReviewTexts';
import { ShowMore } from './ShowMore';

interface ReviewCardProps {
  /** As the list has it. */
  review: Review;
  /** Whose it is. */
  of: { doctorId: string; facilityId?: string };
  /** Whether the user has done something about it, which the list may not show. */
  isHandled: boolean;
  /**
   * Called before the reply or report screen opens and when a deletion starts, so it marks an
   * attempt and not a finished change.
   */
  onHandle: () => void;
}

/**
 * The prop is renamed to listed because review, below, is the merged value that the card draws.
 */
export function ReviewCard({ review: listed, of, isHandled, onHandle }: ReviewCardProps) {
  const { doctorId, facilityId } = of;
  const variables = { doctorId, opinionId: listed.id };
  // Skipped until the review is handled, so an untouched list makes no request per card. While the
  // answer is under way newest is undefined and the listed review stays on screen.
  const newest = useQuery(GET_OPINION_BY_ID, { variables, skip: !isHandled }).data?.opinion;
  // The stars are the list's: a clinic's has none.
  const review = newest ? { ...newest, opinion_rating: listed.opinion_rating } : listed;
  // One object serves twice: as props for ReviewTexts and as the parameters of the reply and
  // report screens. Missing texts become empty strings, while a null rating becomes undefined, for
  // which no stars are drawn.
  const card = {
    ...of,
    opinionId: review.id,
    authorName: review.signature_data?.signature ?? '',
    authorComment: review.comment ?? '',
    opinionDate: review.opinion_date ? format(review.opinion_date, 'DD/MM/YYYY') : '',
    opinionRating: review.opinion_rating ?? undefined,
  };

  // The parameter's type allows just the two screens that accept the shape of card.
  function open(screen: typeof SCREEN_KEY_OPINION_REPLY | typeof SCREEN_KEY_OPINION_REPORT) {
    // Goes first so that the parent notes the review while it still stands in its row. It also
    // turns isHandled on, which starts the query above even if the user comes back without sending
    // anything.
    onHandle();
    openScreenWithPush(screen, card);
  }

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
                <ReviewMenu
                  // Each reply can be deleted once.
                  key={review.opinion_answer?.opinion_answer_id}
                  review={review}
                  facilityId={facilityId}
                  onReport={() => open(SCREEN_KEY_OPINION_REPORT)}
                  onDelete={onHandle}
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
      </View>
      <QvDivider />
    </>
  );
}

/** Of a name in one word, as a clinic's, its first two letters. */
const getAuthorInitials = (name: string | null | undefined) => {
  // A null name gives an empty array and a blank one gives a single empty string; first is '' in
  // both cases, so nothing below has to check for null.
  const [first = '', ...others] = name?.trim().split(/\s+/) ?? [];
  // "Ana Ruiz" has a second word and goes whole to getInitials; "Clinic" has none, so its slice
  // "Cl" goes to toCapitals.
  return others.length > 0 ? getInitials(name, 2) : toCapitals(first.slice(0, 2));
};

/**
 * The caller renders this only when content is a non-empty string. The reply starts open, unlike
 * the review's own text, and can be folded.
 */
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
        text={getAuthorInitials(author_name)}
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

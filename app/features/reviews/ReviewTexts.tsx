/*
 * Lays out a review's stars, author, date and text, with a slot for buttons beside the name. It
 * keeps no state itself; whether a long text is open is held in ShowMore.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvRating } from '@/design-system/QvRating';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { ShowMore } from './ShowMore';

interface ReviewTextsProps {
  authorName?: string;
  authorComment?: string;
  opinionDate?: string;
  /**
   * Both undefined and 0 draw no stars.
   */
  opinionRating?: number;
  /** Beside the author's name. */
  actions?: ReactNode;
  /**
   * Handed to ShowMore. When left out, a long text that was opened offers no link to fold it
   * again.
   */
  canClose?: boolean;
}

/** Stars, author and text of a review. */
export const ReviewTexts = ({
  authorName,
  authorComment = '',
  opinionDate,
  opinionRating,
  actions,
  canClose,
}: ReviewTextsProps) => (
  <>
    {opinionRating ? <QvRating stars={opinionRating} /> : null}
    <View style={styles.author}>
      <QvText type={textTypes.body.medium} numberOfLines={2} style={styles.name}>
        {authorName}
      </QvText>
      {actions}
    </View>
    <QvText type={textTypes.body.smallRegular} color="gray600">
      {opinionDate}
    </QvText>
    <ShowMore text={authorComment} canClose={canClose} />
  </>
);

const styles = StyleSheet.create({
  author: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  name: { flex: 1 },
});

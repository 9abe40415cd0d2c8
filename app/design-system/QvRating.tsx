/*
 * Shows a rating as five stars with an optional text behind them, which a screen reader meets as
 * one image. Stars that the rating fully reaches are turquoise, the others grey, and a fraction
 * lays a half star over a grey one.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { QvIcon } from './QvIcon';
import { Roboto } from './ScaledText';

interface QvRatingProps extends ViewProps {
  /** From 0 to 5; a fraction gives a half star. */
  stars?: number;
  text?: string;
  starsDistance?: number;
}

/**
 * With a rating of 3.5 only index 3 matches, as 3 < 3.5 < 4. A whole rating such as 3 matches
 * none.
 */
const isHalfStar = (index: number, rating: number) => index < rating && rating < index + 1;

export function QvRating({
  stars = 0,
  text = '',
  starsDistance = 0,
  style,
  ...rest
}: QvRatingProps) {
  // The empty text is filtered out, so the label reads "3.5 / 5" without a trailing comma.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={[`${stars} / 5`, text].filter(Boolean).join(', ')}
      {...rest}
      style={[styles.row, style]}
    >
      {[0, 1, 2, 3, 4].map((index) => (
        <View key={index} style={{ marginRight: starsDistance }}>
          <QvIcon
            name="toggle-star"
            size="xs"
            color={index + 1 <= stars ? 'turquoise' : 'gray500'}
          />
          {isHalfStar(index, stars) && (
            <View style={styles.half}>
              <QvIcon name="toggle-half-star" size="xs" color="turquoise" />
            </View>
          )}
        </View>
      ))}
      {text !== '' && <Roboto style={styles.text}>{text}</Roboto>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { position: 'absolute' },
  text: { paddingLeft: 5 },
});

/*
 * Draws a title above a bordered card that holds whatever children it gets, stacked by default.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

interface SampleProps {
  title: string;
  /** Side by side instead of below each other. */
  isRow?: boolean;
  children: ReactNode;
}

/** A named group of states on a white card. */
export function Sample({ title, isRow = false, children }: SampleProps) {
  // React Native skips false in a style array, so the row style counts only when isRow is set. The
  // card's gap of 12 applies both ways, between neighbours and between wrapped lines.
  return (
    <View style={styles.sample}>
      <QvText type={textTypes.body.smallMedium} color="gray600">
        {title}
      </QvText>
      <View style={[styles.card, isRow && styles.row]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { gap: 8 },
  card: {
    padding: 16,
    gap: 12,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: palette.gray200,
    backgroundColor: palette.white,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});

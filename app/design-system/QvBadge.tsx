/*
 * Draws a small rounded label in the colours of a pairing and an emphasis. A plain string is put
 * in capitals and set in the badge type with the pairing's text colour. Other children are drawn
 * as they are and have to bring their own colour.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { toCapitals } from '@/core/utils/texts';

import { type ColorEmphasis, type ColorPairing, getColorPairingStyle } from './colorVariants';
import { QvText } from './QvText';
import { textTypes } from './typography';
import { isString } from './utilities';

interface QvBadgeProps {
  color?: ColorPairing;
  emphasis?: ColorEmphasis;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function QvBadge({ color = 'gray', emphasis = 'high', children, style }: QvBadgeProps) {
  const look = getColorPairingStyle(color, emphasis);
  // The outer row lets the chip be as wide as its content, where a column would stretch it by
  // default. The caller's `style` goes to the chip, not to the row, and can override its
  // background.
  return (
    <View style={styles.row}>
      <View
        testID="badge-wrap"
        style={[styles.chip, { backgroundColor: look.backgroundColor }, style]}
      >
        {isString(children) ? (
          <QvText type={textTypes.badge.regular} color={look.color}>
            {/* The type's own capitals are English ones on iPhones. */}
            {toCapitals(children)}
          </QvText>
        ) : (
          children
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
  },
});

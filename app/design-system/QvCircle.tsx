/*
 * Draws a filled circle with a short text in its middle, coloured by a pairing and an emphasis.
 * One `size` picks both the diameter and the font size, so the two change together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { type ColorEmphasis, type ColorPairing, getColorPairingStyle } from './colorVariants';
import { QvText } from './QvText';
import { getFont, getFontSize } from './typography';

const diameters = { sm: 32, md: 40, lg: 48 };

interface QvCircleProps extends ViewProps {
  size?: keyof typeof diameters;
  color?: ColorPairing;
  emphasis?: ColorEmphasis;
  children?: ReactNode;
}

export function QvCircle({
  size = 'md',
  color = 'gray',
  emphasis = 'high',
  children,
  style,
  ...rest
}: QvCircleProps) {
  // An unknown size gets the 40 px of `md`.
  const diameter = diameters[size] ?? diameters.md;
  const look = getColorPairingStyle(color, emphasis);
  const box = { width: diameter, height: diameter, backgroundColor: look.backgroundColor };
  const { fontSize } = getFontSize(size);
  // The line and the box are just as high as the font, so the text adds no spacing of its own that
  // could shift it off centre.
  return (
    <View {...rest} style={[styles.circle, box, style]}>
      <QvText
        type={null}
        color={look.color}
        style={[styles.text, { fontSize, lineHeight: fontSize, height: fontSize }]}
      >
        {children}
      </QvText>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 9999 },
  text: { fontFamily: getFont('roboto', 'regular') },
});

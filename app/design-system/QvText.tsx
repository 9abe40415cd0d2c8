/*
 * Draws text in one of the typography presets, by default the regular body. The preset overrides
 * the base style, and the caller's `style` overrides both.
 */
import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

import type { Alignment } from './alignment';
import { getColor } from './colors';
import type { ColorValue } from './palette';
import { type TextPreset, textTypes } from './typography';

export interface QvTextProps extends TextProps {
  type?: TextPreset | null;
  align?: Alignment;
  color?: ColorValue;
  ref?: Ref<Text>;
}

export function QvText({
  type = textTypes.body.regular,
  align = 'left',
  color = 'gray900',
  style,
  ...rest
}: QvTextProps) {
  const base = { color: getColor(color), textAlign: align, fontFamily: type?.family };
  // Font scaling is off unless the caller turns it on through `rest`.
  return <Text allowFontScaling={false} {...rest} style={[base, type?.style, style]} />;
}

/*
 * Draws text by size and weight instead of by preset, in one of two font families. `Roboto` and
 * `WorkSans` turn their weight into a font name and leave the rest to `ScaledText`.
 */
import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

import type { Alignment } from './alignment';
import { getColor } from './colors';
import type { ColorValue } from './palette';
import { type FontSize, type FontWeight, getFont, getFontSize } from './typography';

interface ScaledTextProps extends TextProps {
  size?: FontSize;
  align?: Alignment;
  color?: ColorValue;
  ref?: Ref<Text>;
}

export interface RobotoProps extends ScaledTextProps {
  weight?: FontWeight<'roboto'>;
}

export interface WorkSansProps extends ScaledTextProps {
  weight?: FontWeight<'workSans'>;
}

/**
 * Not exported, so other modules choose a font through the two components below, whose types allow
 * only the weights of their own family.
 */
function ScaledText({
  size = 'md',
  align = 'left',
  color = 'gray900',
  font,
  style,
  ...rest
}: ScaledTextProps & { font: string }) {
  const base = { color: getColor(color), textAlign: align, fontFamily: font };
  return <Text allowFontScaling={false} {...rest} style={[getFontSize(size), base, style]} />;
}

export function Roboto({ weight = 'regular', ...rest }: RobotoProps) {
  return <ScaledText {...rest} font={getFont('roboto', weight)} />;
}

/**
 * Semi-bold unless told otherwise, where `Roboto` starts from regular.
 */
export function WorkSans({ weight = 'semiBold', ...rest }: WorkSansProps) {
  return <ScaledText {...rest} font={getFont('workSans', weight)} />;
}

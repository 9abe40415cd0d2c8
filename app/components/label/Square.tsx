/*
 * Draws a rounded square of 16 by 16, white by default; `style` comes last and can override size
 * and colour.
 */
import { View, type ViewProps } from 'react-native';

import { palette } from '@/design-system/palette';

interface SquareProps extends ViewProps {
  color?: string;
}

export function Square({ color = palette.white, style, ...rest }: SquareProps) {
  const look = { width: 16, height: 16, borderRadius: 4, backgroundColor: color };
  return <View {...rest} style={[look, style]} />;
}

/*
 * Fills its parent with a coloured view and hands the other view props through. The caller's style
 * comes last in the list, so it can override both the fill and the colour.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { palette } from '@/design-system/palette';

export interface BackgroundProps extends ViewProps {
  type?: 'primary' | 'secondary';
}

/** What a screen stands on: grey, or white when secondary. */
export function Background({ type = 'primary', style, ...rest }: BackgroundProps) {
  return <View {...rest} style={[styles.fill, type === 'secondary' && styles.white, style]} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: palette.gray100 },
  white: { backgroundColor: palette.white },
});

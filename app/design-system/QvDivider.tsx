/*
 * Draws a grey line of 1 px across a column; the caller's `style` can override it.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { palette } from './palette';

export function QvDivider({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.line, style]} />;
}

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch', height: 1, backgroundColor: palette.gray200 },
});

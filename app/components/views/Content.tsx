/*
 * A white block with side padding of 16; the caller's style comes last and can override both.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { palette } from '@/design-system/palette';

export function Content({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.block, style]} />;
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, backgroundColor: palette.white },
});

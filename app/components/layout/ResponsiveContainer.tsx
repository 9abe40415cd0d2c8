/*
 * Limits its content to the width from `useReadableWidth`, 928 on a tablet in landscape and the
 * full width otherwise, and centres it by automatic side margins. The caller's `style` comes last
 * and can override the limit.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useReadableWidth } from './useReadableWidth';

interface ResponsiveContainerProps extends ViewProps {
  noPadding?: boolean;
}

/** A centred column that stays readable on a tablet held in landscape. */
export function ResponsiveContainer({
  noPadding = false,
  style,
  ...rest
}: ResponsiveContainerProps) {
  const maxWidth = useReadableWidth();
  return <View {...rest} style={[styles.column, { maxWidth }, noPadding && styles.bare, style]} />;
}

const styles = StyleSheet.create({
  column: { width: '100%', marginHorizontal: 'auto', paddingVertical: 16 },
  bare: { paddingVertical: 0 },
});

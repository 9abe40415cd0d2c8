/*
 * Draws a thin grey line inside a view that takes the caller's properties.
 */
import { PixelRatio, StyleSheet, View, type ViewProps } from 'react-native';

import { palette } from '@/design-system/palette';

export function Separator(props: ViewProps) {
  return (
    <View {...props}>
      <View style={styles.horizontal} />
    </View>
  );
}

/**
 * A pixel ratio of 2.6 rounds to 3 and gives a height of 1/3.
 */
const styles = StyleSheet.create({
  horizontal: {
    width: '100%',
    height: 1 / Math.max(1, Math.round(PixelRatio.get())),
    backgroundColor: palette.gray200,
  },
});

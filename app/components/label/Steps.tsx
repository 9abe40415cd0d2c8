/*
 * Shows progress through a fixed number of steps without keeping any state: the caller moves the
 * blue dot by passing another `currentIndex`.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';

interface StepsProps {
  steps: number;
  /** Counts from 0. */
  currentIndex: number;
  marginTop?: number;
}

/** A row of dots, one for each step, the current one blue. */
export function Steps({ steps, currentIndex, marginTop = 0 }: StepsProps) {
  // Three steps give [0, 1, 2]. An index outside that range leaves each dot grey, and 0 steps
  // leave the row empty.
  const dots = Array.from({ length: steps }, (_, index) => index);
  return (
    <View style={[styles.row, { marginTop }]}>
      {dots.map((index) => (
        <View key={index} style={[styles.dot, index === currentIndex && styles.current]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  dot: { width: 8, height: 8, borderRadius: 99, backgroundColor: palette.gray300 },
  current: { backgroundColor: palette.blue },
});

/*
 * Lays a frame of half-transparent bands over the camera's picture; touches pass through it.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { useSwing } from '@/design-system/useSwing';

const SIZE = 250;
const LINE_HEIGHT = 4;

/** Darkens the camera's picture but for a window, where a line moves up and down. */
export function ScanWindow() {
  // The line's own height is taken off its way, 250 - 4 = 246, or it would end below the window.
  const translateY = useSwing({ from: 0, to: SIZE - LINE_HEIGHT, duration: 1500 });
  return (
    <View style={styles.overlay}>
      <View style={styles.band} />
      <View style={styles.row}>
        <View style={styles.band} />
        <View style={styles.window}>
          <Animated.View style={[styles.line, { transform: [{ translateY }] }]} />
        </View>
        <View style={styles.band} />
      </View>
      <View style={styles.band} />
    </View>
  );
}

/**
 * The bands share the remaining space equally, which centres the window: a width of 390 leaves 70
 * on each side.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  band: { flex: 1, backgroundColor: palette.gray900, opacity: 0.5 },
  row: { flexDirection: 'row', height: SIZE },
  window: { width: SIZE, borderWidth: 1, borderColor: palette.gray300 },
  line: { height: LINE_HEIGHT, backgroundColor: palette.turquoise },
});

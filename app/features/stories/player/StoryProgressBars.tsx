/*
 * Shows how far the reader has come: bars before the current one are full, later ones are empty
 * tracks, and the current one follows progress. That value is read inside an animated style, so a
 * render is needed only when the index changes.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useInsets } from '@/design-system/safeArea';

import { HEADER_OFFSET } from '../layout';
import { useHeaderInk } from './headerInk';

interface StoryProgressBarsProps {
  /**
   * They serve as React keys, so each has to be unique among the stories.
   */
  names: string[];
  currentIndex: number;
  darkMode: SharedValue<number>;
  progress: SharedValue<number>;
}

/** One for each story; that of the current one fills while it plays. */
export function StoryProgressBars({
  names,
  currentIndex,
  darkMode,
  progress,
}: StoryProgressBarsProps) {
  const track = useHeaderInk(darkMode, true);
  const ink = useHeaderInk(darkMode);
  // Moved, not stretched: that needs no new layout for each frame.
  const filling = useAnimatedStyle(() => ({
    transform: [{ translateX: `${(progress.get() - 1) * 100}%` }],
  }));
  const { top } = useInsets();

  return (
    <View style={[styles.row, { top: top + HEADER_OFFSET + 36 }]} aria-hidden>
      {names.map((name, index) => (
        <Animated.View key={name} style={[styles.bar, track]}>
          {index < currentIndex && <Animated.View key="full" style={[styles.fill, ink]} />}
          {index === currentIndex && (
            <Animated.View key="filling" style={[styles.fill, ink, filling]} />
          )}
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * A fill is as wide as its bar and is shifted to the left: at a progress of 0.25 it stands at
 * -75%, and a quarter shows. The bar's hidden overflow cuts off the rest.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    gap: 4,
    paddingHorizontal: 16,
    pointerEvents: 'none',
  },
  bar: { flex: 1, height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { width: '100%', height: '100%', borderRadius: 2 },
});

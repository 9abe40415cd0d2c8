/*
 * Runs a blue line from left to right over a pale track for as long as it is mounted. One animated
 * value goes from 0 to 1 in 1.1 seconds, over and over, and is turned into a horizontal shift.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useNativeDriver } from '@/design-system/animationDriver';
import { palette } from '@/design-system/palette';

/** A thin line above what is on screen while it is fetched anew. */
export function LoadingBar() {
  const { width } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: 1100,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver,
      }),
    );
    run.start();
    // Without this the loop would go on after the bar has left the screen.
    return () => run.stop();
  }, [progress]);

  // Both ends lie just outside the track, which hides the jump back to the start: at a width of
  // 390 the line is 130 wide and moves from -130 to 390.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width / 3, width] });
  return (
    <View style={styles.track} testID="agenda-refreshing">
      <Animated.View style={[styles.line, { width: width / 3, transform: [{ translateX }] }]} />
    </View>
  );
}

const HEIGHT = 2;

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 3,
    height: HEIGHT,
    overflow: 'hidden',
    backgroundColor: palette.blueLight,
  },
  line: { height: HEIGHT, backgroundColor: palette.blue },
});

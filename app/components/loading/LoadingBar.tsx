/*
 * Runs a line across a clipped strip while `visible` is set. The strip stays in place and keeps
 * its height of 1, so the layout doesn't jump; only the line inside is mounted and removed.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { useNativeDriver } from '@/design-system/animationDriver';
import { palette } from '@/design-system/palette';

const FADE_OUT = 800;
const RUN = 1200;

/** A thin line that runs while something loads and fades out afterwards. */
export function LoadingBar({ visible }: { visible: boolean }) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isMounted, setIsMounted] = useState(false);
  // Set during rendering, so the line is there without waiting for an effect; the check on
  // `isMounted` keeps this from repeating endlessly.
  if (visible && !isMounted) setIsMounted(true);

  useEffect(() => {
    const duration = visible ? 0 : FADE_OUT;
    Animated.timing(opacity, { toValue: Number(visible), duration, useNativeDriver }).start();
    if (visible) return;
    // The line outlives the fade of 800 ms. If loading starts again sooner, the cleanup stops this
    // timer, which would otherwise remove the running line.
    const timer = setTimeout(() => setIsMounted(false), FADE_OUT);
    return () => clearTimeout(timer);
  }, [visible, opacity]);

  return (
    <Animated.View style={[styles.container, { opacity }]}>
      {isMounted && <RunningLine />}
    </Animated.View>
  );
}

function RunningLine() {
  const { width } = useWindowDimensions();
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const run = Animated.timing(progress, { toValue: 1, duration: RUN, useNativeDriver });
    const loop = Animated.loop(run);
    loop.start();
    return () => loop.stop();
  }, [progress]);

  // With a width of 400 the line is 200 wide and moves from -200 to 400, so it starts and ends out
  // of sight.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width / 2, width] });
  return <Animated.View style={[styles.line, { transform: [{ translateX }] }]} />;
}

const styles = StyleSheet.create({
  container: { height: 1, overflow: 'hidden' },
  line: { width: '50%', height: 1, backgroundColor: palette.blue },
});

/*
 * Draws a logo that pulses on a full-screen layer, then grows while the layer fades. The phase
 * from `useSplashPhase` chooses the animation and whether anything is drawn. Both animated values
 * outlive the phases, so each phase begins with what the last one left.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { palette } from '@/design-system/palette';
import { bootSplash } from '@/platform/bootSplash';

import { FADE_DURATION, type SplashPhase, useSplashPhase } from './useSplashPhase';

const expo = Easing.inOut(Easing.exp);

/**
 * Only builds the animation; the caller starts it.
 */
function runTo(value: Animated.Value, toValue: number, duration: number, easing = expo) {
  return Animated.timing(value, { toValue, duration, easing, useNativeDriver: true });
}

const createPulse = (scale: Animated.Value) => {
  const easing = Easing.inOut(Easing.cubic);
  // One round takes 1600 ms and ends at the scale it began with, so the loop has no jump.
  return Animated.loop(
    Animated.sequence([runTo(scale, 1.2, 800, easing), runTo(scale, 1, 800, easing)]),
  );
};

/** Runs beside the app's own work, so it keeps moving while that is busy. */
function useAnimations(phase: SplashPhase) {
  const [{ opacity, scale }] = useState(() => ({
    opacity: new Animated.Value(1),
    scale: new Animated.Value(1),
  }));

  useEffect(() => {
    if (phase === 'hidden') return;
    if (phase === 'leaving') {
      // The pulse has stopped by now, as the cleanup of the phase before runs first: the two don't
      // compete for the scale.
      Animated.parallel([
        runTo(scale, 50, FADE_DURATION, Easing.in(Easing.ease)),
        runTo(opacity, 0, FADE_DURATION),
      ]).start();
      return;
    }
    // A fade leaves the scale at 50, and the logo would come back that large.
    scale.setValue(1);
    runTo(opacity, 1, FADE_DURATION).start();
    const pulse = createPulse(scale);
    pulse.start();
    return () => pulse.stop();
  }, [phase, opacity, scale]);

  return { opacity, scale };
}

/** Takes over from the system's own launch picture, which looks the same. */
export function AnimatedBootSplash() {
  const phase = useSplashPhase();
  const { opacity, scale } = useAnimations(phase);
  // Must stay below the hooks, which have to run in each phase.
  if (phase === 'hidden') return null;

  return (
    <Animated.View
      style={[styles.layer, { opacity }]}
      pointerEvents={phase === 'leaving' ? 'none' : 'auto'}
      onLayout={() => bootSplash.hide()}
      testID="boot-splash"
    >
      <Animated.Image
        source={require('@/assets/launcher/splash.png')}
        style={[styles.logo, { transform: [{ scale }] }]}
        fadeDuration={0}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blue,
  },
  logo: { width: 100, height: 96 },
});

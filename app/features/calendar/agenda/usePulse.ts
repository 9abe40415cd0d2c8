/*
 * Loops an opacity between 1 and 0.45 and hands out the animated value, to be set on an Animated
 * view.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/design-system/animationDriver';

/** Breathes slowly, to tell that something is on its way. */
export function usePulse() {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 700, useNativeDriver });
    // Ends at 1, where it began, so the 1.4 second cycle repeats without a jump.
    const pulse = Animated.loop(Animated.sequence([fadeTo(0.45), fadeTo(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return opacity;
}

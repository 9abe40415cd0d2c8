/*
 * Fades a value from 0 to 1 once after mounting; being kept in state, it isn't reset by later
 * renders.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/design-system/animationDriver';

const DURATION = 300;

/** The opacity of what has just been built. */
export function useFadeIn() {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: DURATION, useNativeDriver }).start();
  }, [opacity]);
  return opacity;
}

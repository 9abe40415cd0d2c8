/*
 * Swings an animated value between two numbers until the component unmounts.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';

import { useNativeDriver } from './animationDriver';

interface Swing {
  from: number;
  to: number;
  /** Of one way, in ms. */
  duration: number;
  easing?: EasingFunction;
}

/** A value that goes to and fro without end. */
export function useSwing({ from, to, duration, easing = Easing.linear }: Swing) {
  const [value] = useState(() => new Animated.Value(from));

  // One round takes twice `duration`. A changed setting stops the loop and starts another, so
  // `easing` has to be a stable function: one created inline would restart it on each render.
  useEffect(() => {
    const goTo = (toValue: number) =>
      Animated.timing(value, { toValue, duration, easing, useNativeDriver });
    const animation = Animated.loop(Animated.sequence([goTo(to), goTo(from)]));
    animation.start();
    return () => animation.stop();
  }, [value, from, to, duration, easing]);

  return value;
}

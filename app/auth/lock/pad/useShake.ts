/*
 * Gives a row its sideways shake: shake() starts it, animatedStyle carries the movement and
 * isShaking tells how long it lasts.
 */
import { useState } from 'react';
import { Animated } from 'react-native';

import { useNativeDriver } from '@/design-system/animationDriver';

const REACH = 10;
const LEG = 100;

/** Moves a row to and fro for 700 ms. */
export function useShake() {
  const [offset] = useState(() => new Animated.Value(0));
  const [isShaking, setIsShaking] = useState(false);

  const goTo = (toValue: number, duration = LEG) =>
    Animated.timing(offset, { toValue, duration, useNativeDriver });

  function shake() {
    setIsShaking(true);
    const legs = [REACH, -REACH, REACH, -REACH, REACH, -REACH].map((side) => goTo(side));
    // Half a leg out, six full legs from side to side and half a leg back: 50 + 6 * 100 + 50 = 700
    // ms, ending at 0.
    const moves = [goTo(-REACH, LEG / 2), ...legs, goTo(0, LEG / 2)];
    Animated.sequence(moves).start(() => setIsShaking(false));
  }

  return { isShaking, shake, animatedStyle: { transform: [{ translateX: offset }] } };
}

import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

const SETTLING = {
  mass: 1,
  damping: 15,
  stiffness: 120,
  overshootClamping: false,
  restSpeedThreshold: 0.001,
  restDisplacementThreshold: 0.001,
};

/** Of the thumb, in px. A pressed one is wider and keeps its outer edge in place. */
const THUMB = { width: 24, pressedWidth: 29, offset: 21, pressedOffset: 16 };

/** The thumb's offset at which the track has its full active colour; the fade ends there too. */
export const FULL_OFFSET = 22;

interface SwitchState {
  value: boolean;
  isPressed: boolean;
  isLoading: boolean;
}

// Widths and colours are out of the platform's reach, so that all run in the app.
const useNativeDriver = false;

export function useSwitchMotion({ value, isPressed, isLoading }: SwitchState) {
  const [offset] = useState(() => new Animated.Value(0));
  const [width] = useState(() => new Animated.Value(THUMB.width));
  const [fade] = useState(() => new Animated.Value(0));
  const [spin] = useState(() => new Animated.Value(0));
  const isStretched = isPressed && !isLoading;

  useEffect(() => {
    const on = isStretched ? THUMB.pressedOffset : THUMB.offset;
    Animated.spring(offset, {
      toValue: value ? on : 0,
      useNativeDriver,
      ...(isStretched ? {} : SETTLING),
    }).start();
  }, [offset, value, isStretched]);

  useEffect(() => {
    const toValue = isStretched ? THUMB.pressedWidth : THUMB.width;
    Animated.timing(width, { toValue, duration: 150, useNativeDriver }).start();
  }, [width, isStretched]);

  useEffect(() => {
    if (!isLoading) return;
    fade.setValue(FULL_OFFSET);
    const turn = Animated.timing(spin, {
      toValue: 1,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver,
    });
    const loop = Animated.loop(turn);
    loop.start();
    return () => {
      loop.stop();
      spin.setValue(0);
      Animated.timing(fade, { toValue: 0, duration: 300, useNativeDriver }).start();
    };
  }, [fade, spin, isLoading]);

  return { offset, width, fade, spin };
}

/*
 * Runs the life of one toast on a single animated value, from which both opacity and position
 * follow. Mounting fades it in; the timer, a press or the action fades it out, unless the caller
 * supplies its own handler for the last two.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';

import type { ToastRecord } from '@/core/toastChannel';

import { useNativeDriver } from '../animationDriver';
import { QvBaseToast } from './QvBaseToast';

const FADE_DURATION = 250;
const DEFAULT_DURATION = 3000;

/** Where the card stands while hidden and once shown, in px below its slot. */
const shifts = { bottom: [100, -50], top: [-100, 0] };

export interface QvToastProps extends Omit<ToastRecord, 'id'> {
  id: string;
}

/** The card that slides in, waits and fades out; it then reports its end through `onClose`. */
export function QvToast({
  id,
  duration = DEFAULT_DURATION,
  placement = 'bottom',
  onAction,
  onPress,
  onClose,
  ...rest
}: QvToastProps) {
  const [opacity] = useState(() => new Animated.Value(0));

  // `finished` is false when another animation takes over the value. Closing twice during the fade
  // therefore calls `onClose` once, at the end of the second.
  function fadeTo(toValue: number, onEnd?: () => void) {
    Animated.timing(opacity, { toValue, duration: FADE_DURATION, useNativeDriver }).start(
      ({ finished }) => finished && onEnd?.(),
    );
  }
  const close = () => fadeTo(0, onClose);
  const show = useEffectEvent(() => fadeTo(1));
  // Reads the latest `onClose` without making the timer start again on each render.
  const timeOut = useEffectEvent(close);

  useEffect(() => {
    show();
  }, []);

  useEffect(() => {
    // A duration of 0 sets no timer, so the toast stays until something else closes it.
    if (!duration || typeof duration !== 'number') return;
    const timer = setTimeout(() => timeOut(), duration);
    return () => clearTimeout(timer);
  }, [duration]);

  // Halfway, at 0.5, a bottom toast stands at 100 - 75 = 25.
  const translateY = opacity.interpolate({
    inputRange: [0, 1],
    outputRange: shifts[placement] ?? shifts.bottom,
  });
  return (
    <QvBaseToast
      {...rest}
      animationStyle={{ opacity, transform: [{ translateY }] }}
      onPress={() => (onPress ? onPress(id) : close())}
      onAction={onAction ?? close}
    />
  );
}

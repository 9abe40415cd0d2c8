import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

interface ToggleOptions {
  duration: number;
  useNativeDriver: boolean;
}

/** An animated value that stands at 1 while the flag is on, else at 0, and runs between them. */
export function useToggleValue(isOn: boolean, { duration, useNativeDriver }: ToggleOptions) {
  const [value] = useState(() => new Animated.Value(Number(isOn)));
  const target = useRef(isOn);

  useEffect(() => {
    if (target.current === isOn) return;
    target.current = isOn;
    Animated.timing(value, { toValue: Number(isOn), duration, useNativeDriver }).start();
  }, [isOn, value, duration, useNativeDriver]);

  return value;
}

import { useRef } from 'react';
import { type GestureResponderEvent, Pressable, type PressableProps } from 'react-native';

const TOLERANCE = 2;

/** Browsers wait by default, and would tell where a quick finger ends as the place where it began. */
const atOnce: object = { delayPressIn: 0 };

/** Tells real taps only: a finger that has moved or stayed wanted something else. */
export function CustomTouchable({ onPress, onPressIn, ...rest }: PressableProps) {
  const start = useRef({ pageX: 0, pageY: 0 });

  function begin(event: GestureResponderEvent) {
    const { pageX, pageY } = event.nativeEvent;
    start.current = { pageX, pageY };
    onPressIn?.(event);
  }

  function end(event: GestureResponderEvent) {
    const { pageX, pageY } = event.nativeEvent;
    const hasMoved =
      Math.abs(pageX - start.current.pageX) > TOLERANCE ||
      Math.abs(pageY - start.current.pageY) > TOLERANCE;
    if (!hasMoved) onPress?.(event);
  }

  return (
    <Pressable
      accessible={false}
      focusable={false}
      {...atOnce}
      // With it, a long press is no press.
      onLongPress={() => undefined}
      {...rest}
      onPressIn={begin}
      onPress={end}
    />
  );
}

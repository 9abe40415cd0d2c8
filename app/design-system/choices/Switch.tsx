/*
 * Draws an animated on/off switch whose state belongs to its owner. The value, the press and the
 * loading state go into `useSwitchMotion`, and the animated numbers that come back are mapped here
 * to colours and a rotation for the track and thumb. A press itself only reports the opposite of
 * `value`.
 */
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { palette } from '../palette';
import { Touchable } from '../Touchable';
import { FULL_OFFSET, useSwitchMotion } from './useSwitchMotion';

export interface SwitchProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  isDisabled?: boolean;
  /** Shows a turning ring; presses still count. */
  isLoading?: boolean;
  inActiveTrackColor?: string;
  activeTrackColor?: string;
  thumbColor?: string;
  testID?: string;
  accessibilityLabel?: string;
}

/** Moves only when its owner passes the new `value`. */
export function Switch({
  value = false,
  onValueChange,
  isDisabled = false,
  isLoading = false,
  inActiveTrackColor = palette.gray300,
  activeTrackColor = palette.blue,
  thumbColor = palette.white,
  testID,
  accessibilityLabel,
}: SwitchProps) {
  // True while the finger is down, which stretches the thumb unless the switch is loading.
  const [isPressed, setIsPressed] = useState(false);
  const { offset, width, fade, spin } = useSwitchMotion({ value, isPressed, isLoading });

  // Derived from the thumb's offset, so colour and position move together. A thumb at rest in the
  // on position has offset 21 of 22, about 95 % of the way to the active colour. The spring can
  // overshoot either end, hence the clamp.
  const trackColor = offset.interpolate({
    inputRange: [0, FULL_OFFSET],
    outputRange: [inActiveTrackColor, activeTrackColor],
    extrapolate: 'clamp',
  });
  // `fade` is 22 while loading and runs to 0 afterwards, so the thumb returns gradually from the
  // track's colour to its own; at 11 it is halfway.
  const fill = fade.interpolate({
    inputRange: [0, FULL_OFFSET],
    outputRange: [thumbColor, value ? activeTrackColor : inActiveTrackColor],
  });
  // One turn ends at the angle where the next begins, so the loop shows no jump. In the transform
  // the rotation follows the translation; the other way round the thumb would be shifted along a
  // turning axis.
  const rotate = spin.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  const dimmed = isDisabled && styles.disabled;
  // While loading, the thumb and three of its borders take the track's colour. Only the top arc
  // stands out, which makes the turning visible.
  const ring = isLoading && {
    borderWidth: 4,
    borderColor: trackColor,
    borderTopColor: thumbColor,
  };

  return (
    <Touchable
      accessibilityRole="switch"
      aria-checked={value}
      aria-busy={isLoading}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      disabled={isDisabled}
      activeOpacity={1}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      onPress={() => onValueChange?.(!value)}
      style={styles.touchArea}
    >
      <Animated.View style={[styles.track, { backgroundColor: trackColor }, dimmed]}>
        <Animated.View
          style={[
            styles.thumb,
            { width, backgroundColor: isLoading ? trackColor : fill },
            ring,
            dimmed,
            { transform: [{ translateX: offset }, { rotate }] },
          ]}
        />
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // 44 px to press without taking more room than the track.
  touchArea: { paddingVertical: 8, marginVertical: -8, borderRadius: 22 },
  disabled: { opacity: 0.4 },
  track: { width: 50, padding: 2, borderRadius: 36.5 },
  thumb: {
    height: 24,
    borderRadius: 24,
    elevation: 4,
    shadowColor: palette.black,
    shadowOpacity: 0.23,
    shadowRadius: 2.62,
    shadowOffset: { width: 0, height: 2 },
  },
});

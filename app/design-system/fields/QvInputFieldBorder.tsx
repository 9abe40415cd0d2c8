/*
 * Draws the box around a field and blends its border between an idle and a focused colour. One
 * animated value, running from 0 to 1 with the focus, drives the blend; an error replaces it with
 * a fixed red as long as the field isn't focused.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import {
  type CheckboxColor,
  getColorCheckboxFieldPairingStyle,
  VARIANT_BLUE,
} from '../colorVariants';
import { palette } from '../palette';
import { useToggleValue } from '../useToggleValue';
import { ANIMATION_DURATION, INPUT_BORDER_WIDTH } from './constants';

interface QvInputFieldBorderProps {
  hasError?: boolean;
  isFocused?: boolean;
  isAnimated?: boolean;
  color?: CheckboxColor;
  children?: ReactNode;
}

/** The frame of a field: its colour tells focus first, then an error. */
export function QvInputFieldBorder({
  hasError = false,
  isFocused = false,
  isAnimated = true,
  color = VARIANT_BLUE,
  children,
}: QvInputFieldBorderProps) {
  // Colours can't run on the native driver. A duration of 0 makes the change immediate.
  const focus = useToggleValue(isFocused, {
    duration: isAnimated ? ANIMATION_DURATION : 0,
    useNativeDriver: false,
  });
  const focusColor = getColorCheckboxFieldPairingStyle(color);
  // Only the blue variant turns grey when idle; for another colour both ends of the blend are
  // equal, so focus doesn't show.
  const idleColor = color === VARIANT_BLUE ? palette.gray300 : focusColor;
  const borderColor =
    hasError && !isFocused
      ? palette.redDark
      : focus.interpolate({ inputRange: [0, 1], outputRange: [idleColor, focusColor] });

  return <Animated.View style={[styles.frame, { borderColor }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  frame: {
    borderWidth: INPUT_BORDER_WIDTH,
    borderRadius: 4,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
});

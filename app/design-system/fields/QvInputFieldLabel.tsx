/*
 * Draws a field's label over its input and moves it between a resting and a floated place. Focus
 * or a value sets one flag, and two animated values follow it with the same duration: one for
 * place and size, the other for the colour.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useNativeDriver } from '../animationDriver';
import { palette } from '../palette';
import { getFont, getFontSize } from '../typography';
import { useToggleValue } from '../useToggleValue';
import { ANIMATION_DURATION, wrapperPadding } from './constants';

interface QvInputFieldLabelProps {
  children?: ReactNode;
  isFocused?: boolean;
  hasError?: boolean;
  isValuePresent?: boolean;
}

/** Rests where the text will stand and floats up, smaller, once the field is in use. */
export function QvInputFieldLabel({
  children,
  isFocused = false,
  hasError = false,
  isValuePresent = false,
}: QvInputFieldLabelProps) {
  // When an empty field loses the focus, the label sinks back; over a text it would cover what was
  // typed.
  const isFloated = isFocused || isValuePresent;
  const duration = ANIMATION_DURATION;
  // Two values, since the platform can't animate colours.
  const position = useToggleValue(isFloated, { duration, useNativeDriver });
  // Must follow the same flag for the same time as `position`, or colour and movement would drift
  // apart.
  const blend = useToggleValue(isFloated, { duration, useNativeDriver: false });

  // Maps the progress onto a range: halfway, `between(0, -12)` gives -6 and `between(1, 0.75)`
  // gives 0.875.
  const between = (resting: number, floated: number) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [resting, floated] });
  // An empty field with an error keeps its grey label; only the frame turns red there.
  const color =
    hasError && isValuePresent && !isFocused
      ? palette.redDark
      : blend.interpolate({ inputRange: [0, 1], outputRange: [palette.gray600, palette.blueDark] });

  return (
    <Animated.View
      // The input itself bears the name.
      aria-hidden
      style={[
        styles.box,
        { transform: [{ translateY: between(0, -12) }, { scale: between(1, 0.75) }] },
      ]}
    >
      <Animated.Text allowFontScaling={false} numberOfLines={1} style={[styles.text, { color }]}>
        {children}
      </Animated.Text>
    </Animated.View>
  );
}

/**
 * Scaling from the left edge keeps the label in line with the text. Touches pass through to the
 * input beneath, which comes later in the tree, hence the `zIndex`.
 */
const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: wrapperPadding,
    left: wrapperPadding,
    maxWidth: '100%',
    paddingRight: wrapperPadding,
    transformOrigin: 'left center',
    pointerEvents: 'none',
    zIndex: 1,
  },
  text: { ...getFontSize('md'), fontFamily: getFont('roboto', 'regular') },
});

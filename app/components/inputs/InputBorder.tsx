/*
 * Draws the frame around an input and picks its colours from three flags. The border fades between
 * grey and blue as focus comes and goes, while the background switches at once.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { palette } from '@/design-system/palette';
import { useToggleValue } from '@/design-system/useToggleValue';

interface InputState {
  hasError?: boolean;
  isFocused?: boolean;
  disabled?: boolean;
}

interface InputBorderProps extends InputState {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Disabled beats an error, and an error gives way to focus: a focused field with an error is
 * white.
 */
function getBackground({ hasError, isFocused, disabled }: InputState) {
  if (disabled) return palette.gray100;
  return hasError && !isFocused ? palette.redLight : palette.white;
}

/** The frame of every shared input; its colour tells focus first, then an error. */
export function InputBorder({ style, children, ...state }: InputBorderProps) {
  const { hasError = false, isFocused = false } = state;
  const focus = useToggleValue(isFocused, { duration: 300, useNativeDriver: false });
  // An error without focus bypasses the fade and is plain red at once. The caller's `style` comes
  // after both colours below and can replace them.
  const borderColor =
    hasError && !isFocused
      ? palette.red
      : focus.interpolate({ inputRange: [0, 1], outputRange: [palette.gray300, palette.blue] });
  const backgroundColor = getBackground(state);

  return (
    <Animated.View style={[styles.frame, { backgroundColor, borderColor }, style]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ frame: { borderWidth: 1, borderRadius: 4 } });

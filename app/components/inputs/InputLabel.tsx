/*
 * Renders an input's one-line label, whose colour fades between grey and blue with focus. An error
 * without focus shows dark red at once, skipping the fade.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { palette } from '@/design-system/palette';
import { getFont } from '@/design-system/typography';
import { useToggleValue } from '@/design-system/useToggleValue';

interface InputLabelProps {
  isFocused?: boolean;
  hasError?: boolean;
  children?: ReactNode;
}

export function InputLabel({ isFocused = false, hasError = false, children }: InputLabelProps) {
  // This takes 200 ms against the 300 ms of the border in `InputBorder`, so the label arrives at
  // its colour first.
  const focus = useToggleValue(isFocused, { duration: 200, useNativeDriver: false });
  const color =
    hasError && !isFocused
      ? palette.redDark
      : focus.interpolate({ inputRange: [0, 1], outputRange: [palette.gray600, palette.blue] });

  return (
    <Animated.Text allowFontScaling={false} numberOfLines={1} style={[styles.label, { color }]}>
      {children}
    </Animated.Text>
  );
}

const styles = StyleSheet.create({
  // A lower line would cut the marks off capitals such as Ü and Č.
  label: { fontFamily: getFont('roboto', 'semiBold'), fontSize: 12, lineHeight: 16 },
});

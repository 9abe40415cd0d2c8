/*
 * Draws a round view with its children centred in it. The border takes the fill's colour unless
 * one is given, so a plain circle shows no ring.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { getTestID } from '@/design-system/utilities';

interface CircleProps {
  /** The diameter in px. */
  size?: number;
  color?: string;
  borderColor?: string;
  testID?: string;
  children?: ReactNode;
}

export function Circle({
  size = 30,
  color = palette.black,
  borderColor = color,
  testID,
  children,
}: CircleProps) {
  const look = { width: size, height: size, backgroundColor: color, borderColor };
  return (
    <View {...(testID && getTestID(testID))} style={[styles.circle, look]}>
      {children}
    </View>
  );
}

/**
 * React Native counts the border within width and height, so the size is the outer diameter. The
 * radius is simply larger than half of an ordinary size.
 */
const styles = StyleSheet.create({
  circle: { borderRadius: 9999, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
});

/*
 * Draws a radio's circle from its props, without state or press handling: blue with a white dot
 * when checked, plain white when not.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '../palette';

export interface RadioProps {
  isChecked?: boolean;
  hasError?: boolean;
  disabled?: boolean;
}

/** The circle alone; `RadioField` is the one to press. */
export function Radio({ isChecked = false, hasError = false, disabled = false }: RadioProps) {
  // An error changes only the border, so a checked circle keeps its blue fill. Disabling fades the
  // whole circle, dot included.
  const look = {
    borderColor: hasError ? palette.red : palette.gray300,
    backgroundColor: isChecked ? palette.blue : palette.white,
    opacity: disabled ? 0.4 : 1,
  };
  return <View style={[styles.circle, look]}>{isChecked && <View style={styles.dot} />}</View>;
}

const styles = StyleSheet.create({
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: palette.white },
});

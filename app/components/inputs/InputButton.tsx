/*
 * Renders a pressable frame with an optional label above its value and a caret at the end. It
 * keeps no state: the owner passes the value as children and reacts to `onPress`. The remaining
 * props go to the `Touchable`, while `isSmall` is taken out first so that it doesn't get there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvIcon } from '@/design-system/QvIcon';
import { Touchable } from '@/design-system/Touchable';

import { InputBorder } from './InputBorder';
import { InputLabel } from './InputLabel';

export interface InputButtonProps {
  onPress?: () => void;
  disabled?: boolean;
  /** The value shown, usually an `InputValue`. */
  children?: ReactNode;
  label?: string;
  hasCaret?: boolean;
  hasError?: boolean;
  /** Callers say it; a small button looks like any other. */
  isSmall?: boolean;
  testID?: string;
  accessibilityLabel?: string;
  accessible?: boolean;
}

/** Looks like an input and opens something when pressed. */
export function InputButton({
  disabled = false,
  children,
  label,
  hasCaret = true,
  hasError = false,
  isSmall: _,
  ...rest
}: InputButtonProps) {
  // Without a label the row fills the body, which centres the value within the minimum height of
  // 38. With one, the row keeps its own height below the label.
  return (
    <InputBorder hasError={hasError} disabled={disabled}>
      <Touchable {...rest} disabled={disabled} activeOpacity={1} hasInnerRing style={styles.body}>
        {Boolean(label) && <InputLabel>{label}</InputLabel>}
        <View style={[styles.row, !label && styles.fill]}>
          <View style={styles.fill}>{children}</View>
          {hasCaret && <QvIcon name="caret-caret" />}
        </View>
      </Touchable>
    </InputBorder>
  );
}

const styles = StyleSheet.create({
  body: { minHeight: 38, paddingVertical: 4, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
});

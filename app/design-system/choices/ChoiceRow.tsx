/*
 * Lays out a pressable row of a control and its label, with an error message beneath. It holds no
 * state: the checked state and the press handler come from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvInputFieldError } from '../fields/QvInputFieldError';
import { MIN_TOUCH_SIZE } from '../icons/iconSizes';
import { QvSpacer } from '../QvSpacer';
import { Roboto } from '../ScaledText';
import { Touchable } from '../Touchable';
import type { TouchableProps } from '../touchableProps';
import { isString } from '../utilities';

interface ChoiceRowProps extends TouchableProps {
  /** The box or the circle. */
  control: ReactNode;
  /**
   * False mirrors the row with `row-reverse`; the control still comes first in the element tree.
   */
  isControlFirst: boolean;
  isChecked: boolean | 'mixed';
  label?: ReactNode;
  error?: string;
}

/** A control with its label, pressed as one, and the error below. */
export function ChoiceRow({
  control,
  isControlFirst,
  isChecked,
  label,
  error,
  style,
  ...rest
}: ChoiceRowProps) {
  // The spread follows the accessibility props, so a caller can override them. Only a string label
  // doubles as the spoken name. The error stays outside the touchable, so pressing it changes
  // nothing.
  return (
    <View>
      <Touchable
        activeOpacity={1}
        aria-checked={isChecked}
        accessibilityLabel={isString(label) ? label : undefined}
        {...rest}
        style={[styles.row, !isControlFirst && styles.reversed, style]}
      >
        {control}
        <QvSpacer size={2} isHorizontal />
        <View style={styles.label}>{isString(label) ? <Roboto>{label}</Roboto> : label}</View>
      </Touchable>
      {Boolean(error) && <QvInputFieldError>{error}</QvInputFieldError>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: MIN_TOUCH_SIZE,
    // Keeps labels of several lines apart.
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
  },
  reversed: { flexDirection: 'row-reverse' },
  label: { flex: 1 },
});

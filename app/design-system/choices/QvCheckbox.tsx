/*
 * Draws a checkbox from its props alone, without state or press handling: a 24 px box that is
 * filled and carries an icon when checked, and is white and empty otherwise.
 */
import { StyleSheet, View } from 'react-native';

import {
  type CheckboxColor,
  getColorCheckboxFieldPairingStyle,
  VARIANT_BLUE,
} from '../colorVariants';
import { QvInputFieldBorder } from '../fields/QvInputFieldBorder';
import { QvInputFieldContainer } from '../fields/QvInputFieldContainer';
import { palette } from '../palette';
import { QvIcon } from '../QvIcon';

export interface QvCheckboxProps {
  isChecked?: boolean;
  /** Together with `isChecked`: a minus in place of the tick. */
  isPartiallyChecked?: boolean;
  disabled?: boolean;
  hasError?: boolean;
  color?: CheckboxColor;
}

/** The box alone; `QvCheckboxField` is the one to press. */
export function QvCheckbox({
  isChecked = false,
  isPartiallyChecked = false,
  disabled = false,
  hasError = false,
  color = VARIANT_BLUE,
}: QvCheckboxProps) {
  // An unchecked box is white whatever its `color`, though the border still receives that colour.
  // The border also takes `isFocused` from the checked state, so here "focused" stands for ticked,
  // not for keyboard focus. The icon depends on `isChecked` as well, so a partial check alone
  // draws nothing.
  const fill = isChecked ? getColorCheckboxFieldPairingStyle(color) : palette.white;
  return (
    <View style={styles.row}>
      <QvInputFieldContainer disabled={disabled}>
        <QvInputFieldBorder
          color={color}
          isAnimated={false}
          isFocused={isChecked}
          hasError={hasError}
        >
          <View style={[styles.box, { backgroundColor: fill }]}>
            {isChecked && (
              <QvIcon name={isPartiallyChecked ? 'action-minus' : 'action-check'} color="white" />
            )}
          </View>
        </QvInputFieldBorder>
      </QvInputFieldContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});

/*
 * Renders a single radio choice as a row with its glyph in front. It holds no state and knows no
 * neighbours: the owner must pass the new `value` back after a press, and clear the other choices
 * of a group itself.
 */
import { StyleSheet } from 'react-native';

import { ChoiceRow } from '@/design-system/choices/ChoiceRow';
import { QvIcon } from '@/design-system/QvIcon';

interface RadioFieldProps {
  value?: boolean;
  /** Gets the opposite of `value`, also when the selected one is pressed. */
  onValueChange?: (value: boolean) => void;
  label?: string;
  testID?: string;
}

export function RadioField({ value = false, onValueChange, label, testID }: RadioFieldProps) {
  return (
    <ChoiceRow
      accessibilityRole="radio"
      isChecked={value}
      isControlFirst
      label={label}
      testID={testID}
      onPress={() => onValueChange?.(!value)}
      control={<QvIcon name={value ? 'toggle-radio-button' : 'symbols-circle'} color="blue" />}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({ row: { paddingVertical: 16 } });

import { StyleSheet } from 'react-native';

import { QvIcon } from '@/design-system/QvIcon';
import { Roboto } from '@/design-system/ScaledText';
import { Touchable } from '@/design-system/Touchable';

interface RadioFieldProps {
  value?: boolean;
  /** Gets the opposite of `value`, also when the selected one is pressed. */
  onValueChange?: (value: boolean) => void;
  label?: string;
  testID?: string;
}

export function RadioField({ value = false, onValueChange, label, testID }: RadioFieldProps) {
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={value}
      accessibilityLabel={label}
      testID={testID}
      activeOpacity={1}
      onPress={() => onValueChange?.(!value)}
      style={styles.row}
    >
      <QvIcon name={value ? 'toggle-radio-button' : 'symbols-circle'} color="blue" />
      <Roboto style={styles.label}>{label}</Roboto>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16 },
  label: { flexShrink: 1, marginTop: 2, marginLeft: 8 },
});

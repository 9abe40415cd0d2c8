/*
 * Lays out a label and the platform's switch in one row. The switch is controlled: `value` and
 * `onValueChange` pass straight through to it, and nothing is remembered here. The label opens a
 * sheet if there is something to explain, and a spinner can take the switch's place.
 */
import {
  ActivityIndicator,
  Switch as PlatformSwitch,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';

import { showTextOnlyBottomSheet } from '@/components/sheets/show';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { Touchable } from '@/design-system/Touchable';
import { getTestID, isIOS } from '@/design-system/utilities';

import { InputValue } from './InputValue';

interface SwitchProps {
  label?: string;
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  loading?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** Explains the switch in a sheet that its label opens. */
  infoContent?: string;
  testID?: string;
}

export function Switch({
  label,
  disabled = false,
  loading = false,
  textStyle,
  infoContent,
  ...rest
}: SwitchProps) {
  // Caps the text at half of the window, such as 195 of 390, and follows the window when it is
  // resized. `textStyle` comes later in the list and can lift the cap.
  const maxWidth = useWindowDimensions().width / 2;
  const text = <InputValue style={[{ maxWidth }, styles.text, textStyle]}>{label}</InputValue>;
  // While loading, the platform's switch isn't rendered at all, so it can't be flipped and its
  // `testID` can't be found. The label is unaffected by `loading` and `disabled`: its explanation
  // still opens.
  return (
    <View style={styles.row}>
      {infoContent ? (
        <Touchable
          accessibilityLabel={label}
          activeOpacity={0.2}
          onPress={() => showTextOnlyBottomSheet({ title: label, content: infoContent })}
          style={styles.label}
        >
          {text}
          <QvIcon name="action-info" color="gray900" {...getTestID('information-outline')} />
        </Touchable>
      ) : (
        <View style={styles.label}>{text}</View>
      )}
      {loading ? (
        <ActivityIndicator />
      ) : (
        <PlatformSwitch
          accessibilityLabel={label}
          {...rest}
          disabled={disabled}
          trackColor={{ false: palette.gray300, true: palette.blue }}
          thumbColor={palette.white}
          {...thumbWhileOn}
          // iPhones dim it by themselves.
          style={disabled && !isIOS && styles.disabled}
        />
      )}
    </View>
  );
}

/** Browsers ask for it apart. */
const thumbWhileOn: object = { activeThumbColor: palette.white };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 10 },
  disabled: { opacity: 0.4 },
  text: { flexShrink: 1 },
});

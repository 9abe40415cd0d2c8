/*
 * Places a label before a switch and an error message below both. The switch's props pass straight
 * through, so its value stays with the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { QvInputFieldError } from '../fields/QvInputFieldError';
import { Roboto } from '../ScaledText';
import { isString } from '../utilities';
import { Switch, type SwitchProps } from './Switch';

export interface SwitchFieldProps extends SwitchProps {
  label?: ReactNode;
  switchStyle?: StyleProp<ViewStyle>;
  error?: string;
}

/**
 * A string label doubles as the switch's spoken name unless `rest` brings its own. The label lies
 * outside the switch's touchable, so pressing the text doesn't toggle it.
 */
export function SwitchField({ label, switchStyle, error, ...rest }: SwitchFieldProps) {
  return (
    <View>
      <View style={[styles.row, switchStyle]}>
        <View style={styles.label}>{isString(label) ? <Roboto>{label}</Roboto> : label}</View>
        <Switch accessibilityLabel={isString(label) ? label : undefined} {...rest} />
      </View>
      <QvInputFieldError>{error}</QvInputFieldError>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, paddingRight: 16 },
});

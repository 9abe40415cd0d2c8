/*
 * Lays out the digits in three rows of three and a last row with the 0 between two slots that the
 * caller may fill. Presses go straight from each key to onPressDigit, and isDisabled reaches the
 * digits only, so whatever stands in the slots must look after its own state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvSpacer } from '@/design-system/QvSpacer';
import { isTablet } from '@/platform/device';

import { Digit } from './Digit';

const rows = ['123', '456', '789'];

interface InputDigitProps {
  onPressDigit: (digit: string) => void;
  bottomLeft?: ReactNode;
  bottomRight?: ReactNode;
  isDisabled: boolean;
}

/** The keys of a telephone; the slots beside the 0 keep their place when empty. */
export function InputDigit({ onPressDigit, bottomLeft, bottomRight, isDisabled }: InputDigitProps) {
  // Also serves as the mapping function of Array.from, which calls it once per character: '123'
  // gives the keys 1, 2 and 3.
  const key = (digit: string) => (
    <Digit key={digit} digit={digit} onPress={onPressDigit} isDisabled={isDisabled} />
  );

  return (
    <View style={styles.grid}>
      {rows.map((digits) => (
        <View key={digits} style={styles.space}>
          <View style={styles.row}>{Array.from(digits, key)}</View>
          {isTablet && <QvSpacer size={8} />}
        </View>
      ))}
      <View style={[styles.space, styles.row]}>
        <View style={[styles.slot, styles.leftSlot]}>{bottomLeft}</View>
        {key('0')}
        <View style={styles.slot}>{bottomRight}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flex: 1, width: '100%' },
  space: { flex: 1, maxHeight: 88 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
  },
  slot: { width: 100, height: 40, alignItems: 'center', justifyContent: 'center' },
  leftSlot: { paddingLeft: 12 },
});

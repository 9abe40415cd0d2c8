/*
 * Puts optional texts above the PIN pad and passes the pad its callback and error flag unchanged;
 * it keeps no entry of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';

import { PAD_WIDTH, PinCode } from './pad/PinCode';
import type { PinEntry } from './pad/usePinCode';

interface EnterPinProps extends PinEntry {
  title?: ReactNode;
  description?: ReactNode;
}

/** Says what the PIN is for, above the pad that takes it. */
export function EnterPin({ title, description, onFulfill, pinError }: EnterPinProps) {
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        {title}
        {description}
      </View>
      <PinCode onFulfill={onFulfill} pinError={pinError} />
    </View>
  );
}

/**
 * The minimum height keeps the pad in one place for short or missing texts; only longer ones push
 * it down.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.white },
  header: {
    minHeight: 100,
    width: '100%',
    maxWidth: PAD_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: 16,
  },
});

/*
 * Shows an error as a small red line, announced as an alert. The row and its top margin of 4 are
 * there even without children, so `QvInputField` mounts it only with an error.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Roboto } from '../ScaledText';

export function QvInputFieldError({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.row}>
      {children && (
        <Roboto size="sm" color="redDark" accessibilityRole="alert">
          {children}
        </Roboto>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Below the pad, low enough to stay clear of the toast that a wrong PIN brings. */
export const PinFooter = ({ children }: { children: ReactNode }) => (
  <View style={styles.footer}>{children}</View>
);

const styles = StyleSheet.create({
  footer: { height: 88, paddingTop: 24, alignItems: 'center', justifyContent: 'center' },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Below the pad, which stays where it is whatever this holds. */
export const PinFooter = ({ children }: { children: ReactNode }) => (
  <View style={styles.footer}>{children}</View>
);

const styles = StyleSheet.create({
  footer: { height: 72, alignItems: 'center', justifyContent: 'center' },
});

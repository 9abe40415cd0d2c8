import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import {
  SafeAreaProvider,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

import { palette } from '@/design-system/palette';
import { platformOS } from '@/platform/device';

/**
 * Android draws its status bar over the app: the app gives it the blue ground that its white signs
 * need, and lets its screens begin below.
 */
export function StatusBarArea({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const frame = useSafeAreaFrame();
  if (platformOS !== 'android') return children;
  return (
    <View style={styles.fill}>
      <StatusBar barStyle="light-content" />
      <View style={[styles.ground, { height: insets.top }]} />
      <SafeAreaProvider initialMetrics={{ frame, insets: { ...insets, top: 0 } }}>
        {children}
      </SafeAreaProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { backgroundColor: palette.blue },
});

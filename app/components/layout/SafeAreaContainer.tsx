import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView, useSafeAreaFrame } from 'react-native-safe-area-context';

import { palette } from '@/design-system/palette';

const nothing = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * The white frame of stacks and full screens: keeps them clear of notches and system bars. What
 * stands inside measures anew, so that a header there doesn't make way a second time.
 */
export function SafeAreaContainer({ children, testID }: { children: ReactNode; testID?: string }) {
  const frame = useSafeAreaFrame();
  return (
    <SafeAreaView style={styles.frame} testID={testID}>
      <SafeAreaProvider initialMetrics={{ frame, insets: nothing }}>{children}</SafeAreaProvider>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: palette.white },
});

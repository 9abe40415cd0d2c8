import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { palette } from '@/design-system/palette';

/** The white frame of stacks and full screens: keeps them clear of notches and system bars. */
export function SafeAreaContainer({ children, testID }: { children: ReactNode; testID?: string }) {
  return (
    <SafeAreaView style={styles.frame} testID={testID}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: palette.white },
});

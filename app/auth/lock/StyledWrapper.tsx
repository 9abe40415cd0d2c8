import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { palette } from '@/design-system';

/** The white frame of every screen of the lock. */
export function StyledWrapper({ children, testID }: { children: ReactNode; testID?: string }) {
  return (
    <SafeAreaView style={styles.frame} testID={testID}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: palette.white } });

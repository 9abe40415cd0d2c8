import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';

/** The white frame of stacks and full screens. A browser keeps its page clear by itself. */
export function SafeAreaContainer({ children, testID }: { children: ReactNode; testID?: string }) {
  return (
    <View style={styles.frame} testID={testID}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: palette.white },
});

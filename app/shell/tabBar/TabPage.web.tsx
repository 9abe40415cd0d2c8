import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

/** The other tabs lie behind: out of reach of keys and readers, but with their lists in place. */
export function TabPage({ children }: { children: ReactNode }) {
  const visibility = useIsFocused() ? 'visible' : 'hidden';
  return <View style={{ flex: 1, visibility } as ViewStyle}>{children}</View>;
}

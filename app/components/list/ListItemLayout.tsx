/*
 * Arranges a list row as an optional left slot, a content that takes the remaining width and an
 * optional right slot. A slot without content isn't drawn, so its padding of 16 goes as well. The
 * row is at least 64 high and grows with its content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';

interface ListItemLayoutProps {
  left?: ReactNode;
  right?: ReactNode;
  /**
   * Moves the left slot to the top of a tall row; otherwise it is centred like the rest.
   */
  isLeftIconAlignedTop?: boolean;
  testID?: string;
  accessibilityLabel?: string;
  children?: ReactNode;
}

export function ListItemLayout({
  left,
  right,
  isLeftIconAlignedTop = false,
  testID,
  accessibilityLabel,
  children,
}: ListItemLayoutProps) {
  return (
    <View style={styles.outer} testID={testID} accessibilityLabel={accessibilityLabel}>
      <View style={styles.row}>
        {left && (
          <View style={[styles.slot, styles.left, isLeftIconAlignedTop && styles.top]}>{left}</View>
        )}
        {children && <View style={styles.content}>{children}</View>}
        {right && <View style={[styles.slot, styles.right]}>{right}</View>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { backgroundColor: palette.white },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, minHeight: 64 },
  slot: { alignItems: 'center', justifyContent: 'center' },
  left: { paddingRight: 16 },
  top: { alignSelf: 'flex-start' },
  right: { paddingLeft: 16 },
  content: { flex: 1 },
});

/*
 * Draws the heading of a list section, with its title and the number of people in it, on an opaque
 * background above a divider.
 */
import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';
import { QvDivider } from '@/design-system/QvDivider';
import { QvText } from '@/design-system/QvText';

interface SectionHeaderProps {
  title: string;
  /**
   * Left out, it counts as 0, so title "A" reads "A (0)".
   */
  count?: number;
}

/** Of people whose names begin alike; they show through nowhere while it is pinned. */
export const SectionHeader = ({ title, count = 0 }: SectionHeaderProps) => (
  <View style={styles.header}>
    <QvText color="gray600" accessibilityRole="header" style={styles.title}>
      {`${title} (${count})`}
    </QvText>
    <QvDivider />
  </View>
);

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, backgroundColor: palette.white },
  title: { paddingVertical: 4, paddingHorizontal: 8 },
});

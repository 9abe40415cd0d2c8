/*
 * Draws a section's title with an optional link at its right, shared by the week and the
 * exceptions.
 */
import { StyleSheet, View } from 'react-native';

import { QvLink } from '@/design-system/QvLink';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

interface SectionHeaderProps {
  title: string;
  /** The link at the right; none without an `onPress`. */
  link?: string;
  /**
   * Decides whether the link exists at all; without it `link`, `isDisabled` and `testID` have no
   * effect.
   */
  onPress?: () => void;
  /**
   * Keeps the link visible but disabled, whereas a missing `onPress` removes it.
   */
  isDisabled?: boolean;
  testID?: string;
}

export const SectionHeader = ({ title, link, onPress, isDisabled, testID }: SectionHeaderProps) => (
  <View style={styles.row}>
    <QvText type={textTypes.heading.h3SemiBold} accessibilityRole="header" style={styles.title}>
      {title}
    </QvText>
    {onPress && (
      <QvLink onPress={onPress} disabled={isDisabled} testID={testID}>
        {link}
      </QvLink>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 24,
    paddingTop: 8,
  },
  title: { flex: 1, paddingRight: 16 },
});

/*
 * Renders one tab: an icon with a badge at its corner, and a label below. Which tab is active is
 * the owner's to decide; the tab passes that on to the icon, the label's colour and the
 * accessibility state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { getFont } from '@/design-system/typography';

import { AlertBadge } from './AlertBadge';

interface FooterTabProps {
  tabBarIcon: (state: { focused: boolean }) => ReactNode;
  label: string;
  isActive: boolean;
  onPress: () => void;
  tabBarBadgeCounter?: number;
  badgeText?: string;
  testID?: string;
  accessibilityLabel?: string;
}

export function FooterTab({
  tabBarIcon,
  label,
  isActive,
  onPress,
  tabBarBadgeCounter,
  badgeText,
  testID,
  accessibilityLabel,
}: FooterTabProps) {
  // The active tab is disabled, so pressing it again doesn't call `onPress`. The inner view wraps
  // just the icon and the badge, which makes the offsets of -4 count from the icon and not from
  // the whole tab.
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isActive}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
      disabled={isActive}
      onPress={onPress}
      style={styles.tab}
    >
      <View>
        {tabBarIcon({ focused: isActive })}
        <AlertBadge counter={tabBarBadgeCounter} badgeText={badgeText} top={-4} right={-4} />
      </View>
      <QvText
        type={null}
        numberOfLines={1}
        color={isActive ? 'blue' : 'gray600'}
        style={styles.label}
      >
        {label}
      </QvText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'center', maxWidth: '100%' },
  label: { fontFamily: getFont('roboto', 'regular'), fontSize: 11 },
});

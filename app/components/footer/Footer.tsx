/*
 * Frames whatever it is given in a white bar with a shadow along its edge. The bar itself isn't
 * positioned, so it lands at the bottom through its place in the screen's layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getColorWithOpacity } from '@/design-system/colors';
import { palette } from '@/design-system/palette';
import { isAndroid, isIOS } from '@/design-system/utilities';

import { ResponsiveContainer } from '../layout/ResponsiveContainer';

interface FooterProps {
  children?: ReactNode;
  testID?: string;
  accessibilityLabel?: string;
}

/** The bar at the bottom of a screen that holds its actions or its tabs. */
export function Footer({ children, testID, accessibilityLabel }: FooterProps) {
  return (
    <View style={styles.bar} testID={testID} accessibilityLabel={accessibilityLabel}>
      <ResponsiveContainer noPadding style={styles.content}>
        {children}
      </ResponsiveContainer>
    </View>
  );
}

/**
 * Android gets its shadow from `elevation`, other platforms from `boxShadow`. iOS has a hairline
 * on top as well; elsewhere the spread of `false` adds nothing.
 */
const styles = StyleSheet.create({
  bar: {
    backgroundColor: palette.white,
    ...(isAndroid
      ? { elevation: 15 }
      : { boxShadow: `0px 0px 3px ${getColorWithOpacity('gray900', 0.2)}` }),
    ...(isIOS && { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: palette.gray100 }),
  },
  content: { paddingVertical: 16, paddingHorizontal: 20 },
});

/*
 * Shows a section's title as an accessible header; the caller's properties override the text
 * defaults.
 */
import { View } from 'react-native';

import { Roboto, type RobotoProps } from '@/design-system/ScaledText';

export function ListSectionHeader(props: RobotoProps) {
  return (
    <View style={{ padding: 16 }}>
      <Roboto color="gray600" size="sm" weight="semiBold" accessibilityRole="header" {...props} />
    </View>
  );
}

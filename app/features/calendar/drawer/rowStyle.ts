import type { ViewStyle } from 'react-native';

/** Of every row in the drawer that can be pressed. */
export const rowStyle: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 48,
  paddingHorizontal: 16,
  gap: 16,
};

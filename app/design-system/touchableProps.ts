import type { ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children' | 'ref'> {
  style?: StyleProp<ViewStyle>;
  /** Opacity while pressed; 1 gives no feedback. */
  activeOpacity?: number;
  children?: ReactNode;
  ref?: Ref<View>;
}

import type { ReactNode, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children' | 'ref'> {
  style?: StyleProp<ViewStyle>;
  /** Opacity while pressed; 1 gives no feedback. */
  activeOpacity?: number;
  /** Draws the browser's focus ring inside, where a frame or a neighbour would cover it. */
  hasInnerRing?: boolean;
  children?: ReactNode;
  ref?: Ref<View>;
}

import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SheetHandle {
  /** Slides the sheet out. */
  hide: () => void;
}

export interface SheetWindowProps {
  containerStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  /** Whether the drag under way may close the sheet. */
  canDrag: () => boolean;
  /** On phones: make room for the keyboard. */
  keyboardHandlerEnabled?: boolean;
  onBeforeClose?: () => void;
  onClose?: () => void;
  /** Drawn over the sheet, in the same window. */
  overlay?: ReactNode;
  ref?: Ref<SheetHandle>;
  children?: ReactNode;
}

/*
 * Fills its parent and makes room for the keyboard, by height on Android and by padding elsewhere,
 * where the top inset counts as offset. Callers can override both defaults.
 */
import {
  type KeyboardAvoidingViewProps,
  KeyboardAvoidingView as NativeKeyboardAvoidingView,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isAndroid } from '@/design-system/utilities';

export function KeyboardAvoidingView({ style, ...rest }: KeyboardAvoidingViewProps) {
  const { top } = useSafeAreaInsets();
  return (
    <NativeKeyboardAvoidingView
      behavior={isAndroid ? 'height' : 'padding'}
      keyboardVerticalOffset={isAndroid ? 0 : top}
      {...rest}
      style={[{ flex: 1 }, style]}
    />
  );
}

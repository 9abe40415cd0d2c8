import { useRef, useState } from 'react';
import {
  type KeyboardAvoidingViewProps,
  KeyboardAvoidingView as NativeKeyboardAvoidingView,
  StyleSheet,
  View,
} from 'react-native';

/** Keeps what it holds above the on-screen keyboard, wherever on the screen it stands. */
export function KeyboardAvoidingView({ style, ...rest }: KeyboardAvoidingViewProps) {
  const frame = useRef<View>(null);
  const [top, setTop] = useState(0);
  return (
    <View
      ref={frame}
      onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y))}
      style={[styles.fill, style]}
    >
      <NativeKeyboardAvoidingView
        behavior="padding"
        // The platform's view only knows its place within its parent.
        keyboardVerticalOffset={top}
        {...rest}
        style={styles.fill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

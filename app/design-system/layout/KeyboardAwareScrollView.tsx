import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { isAndroid } from '../utilities';
import { KeyboardAvoidingView } from './KeyboardAvoidingView';

interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
}

/** Keeps the focused input above the on-screen keyboard; iPhones have that built in. */
export function KeyboardAwareScrollView(props: KeyboardAwareScrollViewProps) {
  return (
    <KeyboardAvoidingView enabled={isAndroid}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        {...props}
      />
    </KeyboardAvoidingView>
  );
}

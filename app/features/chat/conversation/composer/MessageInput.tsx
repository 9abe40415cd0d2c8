/*
 * Draws the field for a message and its frame. The text is the caller's: what is typed goes out
 * through onChangeText and shows once it comes back as text. Only the focus is kept here, and only
 * for the frame's colour.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { growing } from '@/design-system/fields/constants';
import { FieldInput } from '@/design-system/fields/FieldInput';
import { palette } from '@/design-system/palette';
import { textTypes } from '@/design-system/typography';

interface MessageInputProps {
  text: string;
  onChangeText: (text: string) => void;
}

/** As high as its text, up to some lines. */
export function MessageInput({ text, onChangeText }: MessageInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  // Serves as the field's label too, so it has a name once the placeholder is gone.
  const placeholder = loc.t('mobile_app_for_patients_chat_write_message_here_placeholder');
  return (
    <View style={[styles.frame, isFocused && styles.focused]}>
      <FieldInput
        label={placeholder}
        placeholder={placeholder}
        value={text}
        onChangeText={onChangeText}
        disabled={false}
        onFocusChange={setIsFocused}
        multiline
        style={styles.input}
        testID="message-input"
      />
    </View>
  );
}

/**
 * Past its greatest height the input scrolls instead of growing. The sides are padded in the
 * input, so the whole width of the frame takes a touch. What growing sets wins over the same keys
 * above it, as it is spread last.
 */
const styles = StyleSheet.create({
  frame: {
    flex: 1,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: palette.gray200,
    borderRadius: 22,
    backgroundColor: palette.gray100,
    // Lines that are scrolled away end here, not at the border.
    paddingVertical: 6,
  },
  focused: { borderColor: palette.blue },
  input: {
    maxHeight: 150,
    paddingHorizontal: 16,
    paddingVertical: 3,
    fontFamily: textTypes.body.regular.family,
    ...textTypes.body.regular.style,
    ...growing,
  },
});

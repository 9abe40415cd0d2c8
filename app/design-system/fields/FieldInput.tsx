import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

import { palette } from '../palette';
import { markInvalid } from './markInvalid';

interface FieldInputProps extends TextInputProps {
  label?: string;
  error?: string;
  disabled: boolean;
  onFocusChange: (isFocused: boolean) => void;
  ref?: Ref<TextInput>;
}

/** What is typed into in every text field; the field draws its frame, label and messages around. */
export function FieldInput({
  label,
  error,
  disabled,
  onFocusChange,
  onChangeText,
  onFocus,
  onBlur,
  style,
  ...rest
}: FieldInputProps) {
  return (
    <TextInput
      allowFontScaling={false}
      accessibilityLabel={label || undefined}
      placeholderTextColor={palette.gray600}
      editable={!disabled}
      {...markInvalid(error)}
      {...rest}
      onChangeText={(text) => !disabled && onChangeText?.(text)}
      onFocus={(event) => {
        if (disabled) return;
        onFocusChange(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        // A field that was disabled while in use loses its focused look all the same.
        onFocusChange(false);
        if (!disabled) onBlur?.(event);
      }}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    // Browsers give a text input a width of its own.
    minWidth: 0,
    color: palette.gray900,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});

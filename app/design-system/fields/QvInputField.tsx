import { type ReactNode, type Ref, useState } from 'react';
import {
  type DimensionValue,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
} from 'react-native';

import { palette } from '../palette';
import { getFont, getFontSize } from '../typography';
import { isAndroid } from '../utilities';
import { growing, INPUT_BORDER_WIDTH, INPUT_HEIGHT, wrapperPadding } from './constants';
import { markInvalid } from './markInvalid';
import { QvInputFieldBorder } from './QvInputFieldBorder';
import { QvInputFieldContainer } from './QvInputFieldContainer';
import { QvInputFieldError } from './QvInputFieldError';
import { QvInputFieldLabel } from './QvInputFieldLabel';

export interface QvInputFieldProps extends TextInputProps {
  label?: string;
  error?: string;
  disabled?: boolean;
  /** Drawn within the frame, after the input. */
  right?: ReactNode;
  ref?: Ref<TextInput>;
}

export function QvInputField({
  label,
  value,
  onChangeText,
  onFocus,
  onBlur,
  error,
  disabled = false,
  right,
  numberOfLines,
  multiline = Boolean(numberOfLines),
  style,
  ...rest
}: QvInputFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const state = { hasError: Boolean(error), isFocused };
  const padding = StyleSheet.flatten(style)?.padding;
  const minHeight = INPUT_HEIGHT * (numberOfLines || 1) - 2 * INPUT_BORDER_WIDTH;

  return (
    <View>
      <QvInputFieldContainer disabled={disabled}>
        <QvInputFieldBorder {...state}>
          {Boolean(label) && (
            <QvInputFieldLabel {...state} isValuePresent={Boolean(value)}>
              {label}
            </QvInputFieldLabel>
          )}
          <View style={styles.row}>
            <TextInput
              allowFontScaling={false}
              accessibilityLabel={label || undefined}
              placeholderTextColor={palette.gray600}
              multiline={multiline}
              numberOfLines={numberOfLines || undefined}
              editable={!disabled}
              {...markInvalid(error)}
              {...rest}
              // Without a text the platform would keep what was typed.
              value={value ?? ''}
              onChangeText={(text) => !disabled && onChangeText?.(text)}
              onFocus={(event) => {
                if (disabled) return;
                setIsFocused(true);
                onFocus?.(event);
              }}
              onBlur={(event) => {
                // A field that was disabled while in use loses its focused look all the same.
                setIsFocused(false);
                if (!disabled) onBlur?.(event);
              }}
              style={[
                styles.input,
                { minHeight },
                multiline && growing,
                Boolean(label) && styles.labelled,
                // The sides above would win over a padding for all of them.
                padding !== undefined && padOn(padding),
                style,
              ]}
            />
            {right}
          </View>
        </QvInputFieldBorder>
      </QvInputFieldContainer>
      {Boolean(error) && <QvInputFieldError>{error}</QvInputFieldError>}
    </View>
  );
}

const padOn = (padding: DimensionValue) => ({
  paddingHorizontal: padding,
  paddingTop: padding,
  paddingBottom: padding,
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  input: {
    flex: 1,
    paddingHorizontal: wrapperPadding,
    paddingVertical: 0,
    fontFamily: getFont('roboto', 'regular'),
    fontSize: getFontSize('md').fontSize,
    color: palette.gray900,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...(isAndroid && { textAlignVertical: 'center' }),
  },
  labelled: { paddingTop: 19, paddingBottom: 3 },
});

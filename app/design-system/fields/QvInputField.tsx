/*
 * Puts a labelled text input together from its parts: a dimming container, a coloured frame, a
 * floating label, the input itself, and an error text below. The input reports focus through
 * `onFocusChange`; that and the presence of an error form one state, which frame and label share
 * so that they change together. The text belongs to the caller: `value` comes in, decides whether
 * the label floats, and is handed on to the input. The remaining props reach the input untouched.
 */
import { type ReactNode, type Ref, useState } from 'react';
import {
  type DimensionValue,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
} from 'react-native';

import { getFont, getFontSize } from '../typography';
import { isAndroid } from '../utilities';
import { growing, INPUT_BORDER_WIDTH, INPUT_HEIGHT, wrapperPadding } from './constants';
import { FieldInput } from './FieldInput';
import { QvInputFieldBorder } from './QvInputFieldBorder';
import { QvInputFieldContainer } from './QvInputFieldContainer';
import { QvInputFieldError } from './QvInputFieldError';
import { QvInputFieldLabel } from './QvInputFieldLabel';

export interface QvInputFieldProps extends TextInputProps {
  label?: string;
  /**
   * An empty string counts as no error.
   */
  error?: string;
  disabled?: boolean;
  /** Drawn within the frame, after the input. */
  right?: ReactNode;
  ref?: Ref<TextInput>;
}

/**
 * `multiline` follows from `numberOfLines` unless it is given: 3 turns it on, while 0 or nothing
 * leaves a single line.
 */
export function QvInputField({
  label,
  value,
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
  // A style may be an array or nested, so it is flattened before its `padding` can be read.
  const padding = StyleSheet.flatten(style)?.padding;
  // `INPUT_HEIGHT` includes the frame, which is drawn outside the input, so both borders come off:
  // one line gives 48 - 2 = 46, three lines give 144 - 2 = 142.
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
            <FieldInput
              label={label}
              error={error}
              disabled={disabled}
              onFocusChange={setIsFocused}
              multiline={multiline}
              numberOfLines={numberOfLines || undefined}
              {...rest}
              // Without a text the platform would keep what was typed.
              value={value ?? ''}
              style={[
                styles.input,
                { minHeight },
                multiline && styles.multiline,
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

/**
 * A side's own padding beats the general one whatever the order of the styles, so the general
 * value is spelled out per side. The caller's style still follows it, and a `paddingTop` in there
 * wins.
 */
const padOn = (padding: DimensionValue) => ({
  paddingHorizontal: padding,
  paddingTop: padding,
  paddingBottom: padding,
});

/**
 * `labelled` leaves room at the top for the floated label: of a minimum of 46, 19 above and 3
 * below leave 24 for the text. Its top and bottom also win over the `paddingVertical` of
 * `multiline`.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  input: {
    paddingHorizontal: wrapperPadding,
    paddingVertical: 0,
    fontFamily: getFont('roboto', 'regular'),
    fontSize: getFontSize('md').fontSize,
    ...(isAndroid && { textAlignVertical: 'center' }),
  },
  multiline: { ...growing, paddingVertical: wrapperPadding, textAlignVertical: 'top' },
  labelled: { paddingTop: 19, paddingBottom: 3 },
});

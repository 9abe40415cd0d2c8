/*
 * Renders a text field with its label set into the frame, an optional glyph, a button that empties
 * it, and an error and a hint below. The shown text lives in `useLatestText`, which reconciles
 * typing with the owner's `value`. Typing and clearing both run through `change`, and focus is
 * tracked here so that frame and label change colour together.
 */
import { type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import { loc } from '@/core/localisation';
import { growing } from '@/design-system/fields/constants';
import { FieldInput } from '@/design-system/fields/FieldInput';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { InputBorder } from './InputBorder';
import { InputLabel } from './InputLabel';
import { inputText } from './InputValue';
import { useLatestText } from './useLatestText';

/**
 * The focus callbacks are declared anew without an event, and `style` is meant for the frame and
 * not for the input.
 */
export interface TextFieldProps extends Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur'> {
  label?: string;
  /** Shown whenever it changes; an owner that only sets the first text may leave it as it was. */
  value?: string;
  onFocus?: () => void;
  onBlur?: () => void;
  /**
   * An empty string counts as no error: the frame stays neutral and no alert is rendered.
   */
  error?: string;
  /** Below the field. */
  hint?: string;
  /** A glyph before the text. */
  iconName?: string;
  disabled?: boolean;
  /** Offers to empty the field. */
  clearable?: boolean;
  /** Of the frame. */
  style?: StyleProp<ViewStyle>;
  /**
   * Not taken apart below, so it reaches `FieldInput` along with the other remaining props.
   */
  ref?: Ref<TextInput>;
}

export function TextField({
  label,
  value,
  defaultValue,
  onChangeText,
  onFocus,
  onBlur,
  error,
  hint,
  iconName,
  disabled = false,
  clearable = false,
  multiline = false,
  style,
  ...rest
}: TextFieldProps) {
  // `value` doesn't go to the input directly. If the owner sends "a" back after "ab" was typed,
  // the field still shows "ab", as the test next to this file checks.
  const [text, setText] = useLatestText(value, defaultValue);
  const [isFocused, setIsFocused] = useState(false);
  const state = { hasError: Boolean(error), isFocused };

  // The field's own text is set first, so typing shows even if the owner passes no `value` or
  // doesn't listen. Clearing passes "" through here, and the owner hears of it like of any other
  // edit.
  function change(next: string) {
    setText(next);
    onChangeText?.(next);
  }

  // `rest` is spread before `value` and the handlers, so nothing in it can replace them. The clear
  // glyph needs some text and an enabled field. An error and a hint can show at the same time, the
  // error first.
  return (
    <View>
      <InputBorder {...state} disabled={disabled} style={style}>
        {Boolean(label) && (
          // The input itself bears the name.
          <View aria-hidden style={styles.label}>
            <View style={styles.gap} />
            <InputLabel {...state}>{label}</InputLabel>
          </View>
        )}
        <View style={styles.row}>
          {iconName && <QvIcon name={iconName} size="md" />}
          <FieldInput
            label={label}
            error={error}
            disabled={disabled}
            onFocusChange={setIsFocused}
            multiline={multiline}
            {...rest}
            value={text}
            onChangeText={change}
            onFocus={() => onFocus?.()}
            onBlur={() => onBlur?.()}
            style={[inputText.value, styles.input, multiline && styles.multiline]}
          />
          {clearable && !disabled && text !== '' && (
            <QvIcon
              name="action-negative-filled"
              size="md"
              accessibilityLabel={loc.t('delete_generic')}
              onPress={() => change('')}
            />
          )}
        </View>
      </InputBorder>
      {Boolean(error) && (
        <QvText
          type={textTypes.body.xSmallRegular}
          color="red"
          accessibilityRole="alert"
          style={styles.error}
        >
          {error}
        </QvText>
      )}
      {Boolean(hint) && (
        <QvText type={textTypes.body.smallRegular} color="gray600" style={styles.hint}>
          {hint}
        </QvText>
      )}
    </View>
  );
}

/**
 * The label begins 6 above the frame's inner edge and the gap 4 further down, so the gap covers -2
 * to 0. The border, 1 wide, lies within that; a change to `top`, `height` or the border's width
 * has to keep it covered.
 */
const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: -6,
    left: 5,
    maxWidth: '95%',
    paddingHorizontal: 8,
    zIndex: 1,
    pointerEvents: 'none',
  },
  // Hides the frame's line behind the label.
  gap: {
    position: 'absolute',
    top: 4,
    left: 4,
    right: 4,
    height: 2,
    backgroundColor: palette.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 80,
    paddingLeft: 12,
  },
  input: {
    minHeight: 48,
    paddingHorizontal: 4,
  },
  multiline: { paddingTop: 19, paddingBottom: 8, ...growing },
  error: { paddingTop: 4, paddingLeft: 4 },
  hint: { marginTop: 4 },
});

/*
 * Collects a numeric code in one invisible text input and shows its digits in separate boxes.
 * Typed text runs through `change`, which cleans and stores it and reports a full code; the boxes
 * only draw the stored string, and pressing them focuses the input. Through the ref an owner can
 * empty the code and bring the focus back.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { Roboto } from '../ScaledText';
import { INPUT_BORDER_WIDTH, INPUT_HEIGHT } from './constants';
import { QvInputFieldBorder } from './QvInputFieldBorder';
import { QvInputFieldContainer } from './QvInputFieldContainer';

/**
 * `clear` leaves the focus as it is and doesn't call `onFilled`.
 */
interface OneTimeCodeHandle {
  clear: () => void;
  focus: () => void;
}

interface OneTimeCodeInputProps extends Omit<TextInputProps, 'ref'> {
  /** The boxes have no label of their own. */
  accessibilityLabel: string;
  codeLength?: number;
  onFilled: (code: string) => void;
  disabled?: boolean;
  ref?: Ref<OneTimeCodeHandle>;
}

/** One box a digit, over a hidden input that holds the keyboard. */
export function OneTimeCodeInput({
  codeLength = 4,
  onFilled,
  disabled = false,
  autoFocus = true,
  ref,
  ...rest
}: OneTimeCodeInputProps) {
  const [code, setCode] = useState('');
  // Starts from `autoFocus`, so the first box is already highlighted before the focus event
  // arrives.
  const [isFocused, setIsFocused] = useState(autoFocus);
  const input = useRef<TextInput>(null);

  useImperativeHandle(ref, () => ({
    clear: () => setCode(''),
    focus: () => input.current?.focus(),
  }));

  // With a length of 4, '12a3' is stored as '123' and not reported, while '1234' is. Every change
  // that leaves a full code reports it, so retyping the last digit calls `onFilled` again. It gets
  // `digits`, since `code` keeps its old value until the next render.
  function change(text: string) {
    const digits = text.replace(/[^0-9]/g, '').slice(0, codeLength);
    setCode(digits);
    if (digits.length === codeLength) onFilled(digits);
  }

  // `rest` comes last on the input, so an `onFocus` or `onBlur` passed in replaces the one that
  // tracks `isFocused`. With focus, '12' highlights two boxes; an empty code still highlights the
  // first, as otherwise the focus would be invisible. The boxes are no accessibility element of
  // their own because the input already is one.
  return (
    <QvInputFieldContainer disabled={disabled}>
      <TextInput
        ref={input}
        autoFocus={autoFocus}
        editable={!disabled}
        maxLength={codeLength}
        keyboardType="numeric"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        value={code}
        onChangeText={change}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={styles.input}
        {...rest}
      />
      <Pressable
        accessible={false}
        focusable={false}
        disabled={disabled}
        onPress={() => input.current?.focus()}
        style={styles.boxes}
      >
        {Array.from({ length: codeLength }, (_, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its position
          <View key={position} style={styles.cell}>
            <QvInputFieldBorder isFocused={isFocused && position < Math.max(code.length, 1)}>
              <View style={styles.box}>
                <Roboto>{code[position]}</Roboto>
              </View>
            </QvInputFieldBorder>
          </View>
        ))}
      </Pressable>
    </QvInputFieldContainer>
  );
}

/**
 * The 8 in the cell's basis is its own padding, 4 on each side. The row's margin of -4 cancels the
 * outer padding, so the first and last box line up with the edges.
 */
const styles = StyleSheet.create({
  // Android gives the keyboard to no view without a size.
  input: { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0 },
  boxes: { flexDirection: 'row', marginHorizontal: -4 },
  // Six boxes are wider than a small phone.
  cell: {
    flexShrink: 1,
    flexBasis: INPUT_HEIGHT + 2 * INPUT_BORDER_WIDTH + 8,
    paddingHorizontal: 4,
  },
  box: {
    height: INPUT_HEIGHT,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

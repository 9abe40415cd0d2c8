/*
 * Draws a button with the frame, label, value and error of a text field. It keeps no state: a
 * press goes to the caller's handler, and the caller passes back a new `value` and, while
 * something is open, `isFocused`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { QvText } from '../QvText';
import { Touchable } from '../Touchable';
import type { TouchableProps } from '../touchableProps';
import { INPUT_BORDER_WIDTH, INPUT_HEIGHT, wrapperPadding } from './constants';
import { QvInputFieldBorder } from './QvInputFieldBorder';
import { QvInputFieldContainer } from './QvInputFieldContainer';
import { QvInputFieldError } from './QvInputFieldError';
import { QvInputFieldLabel } from './QvInputFieldLabel';

/**
 * `style` and `children` are left out because the field sets both itself.
 */
export interface InputFieldButtonProps extends Omit<TouchableProps, 'style' | 'children'> {
  label?: string;
  value?: string;
  /** Whether it looks focused, as while its list is open. */
  isFocused?: boolean;
  error?: string;
  disabled?: boolean;
  renderLeft?: ReactNode;
  renderRight?: ReactNode;
}

/** Looks like a text field, but is pressed to change its value. */
export function InputFieldButton({
  label,
  value,
  isFocused = false,
  error,
  disabled = false,
  renderLeft,
  renderRight,
  ...rest
}: InputFieldButtonProps) {
  // Given to the border and the label alike, so the two can't disagree.
  const state = { hasError: Boolean(error), isFocused };
  // An accessibility label replaces the texts inside a button for screen readers, so it has to
  // carry both: 'Country' and 'Norway' are read as 'Country, Norway', and without a value just
  // 'Country'. A label in `rest` takes precedence.
  const spoken = [label, value].filter(Boolean).join(', ');

  return (
    <View style={styles.field}>
      <QvInputFieldContainer disabled={disabled}>
        <QvInputFieldBorder {...state}>
          <Touchable
            accessibilityLabel={spoken || undefined}
            {...rest}
            disabled={disabled}
            hasInnerRing
            style={styles.row}
          >
            {Boolean(label) && (
              <QvInputFieldLabel {...state} isValuePresent={Boolean(value)}>
                {label}
              </QvInputFieldLabel>
            )}
            <View style={[styles.content, Boolean(label) && styles.labelled]}>
              {renderLeft && <View style={styles.left}>{renderLeft}</View>}
              <QvText numberOfLines={1} style={styles.value}>
                {value}
              </QvText>
            </View>
            {renderRight && <View style={styles.right}>{renderRight}</View>}
          </Touchable>
        </QvInputFieldBorder>
      </QvInputFieldContainer>
      {Boolean(error) && <QvInputFieldError>{error}</QvInputFieldError>}
    </View>
  );
}

/**
 * The content's minimum height leaves out both border widths, so that frame and content together
 * come to `INPUT_HEIGHT`. `labelled` raises the top padding from 3 to 15 to make room for the
 * label, and must follow `content` in the style array to win. `value` may shrink, so a long text
 * is cut short instead of pushing past the row.
 */
const styles = StyleSheet.create({
  field: { flex: 1 },
  row: { flexDirection: 'row' },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: wrapperPadding,
    paddingTop: 3,
    minHeight: INPUT_HEIGHT - 2 * INPUT_BORDER_WIDTH,
  },
  labelled: { paddingTop: 15 },
  left: { paddingRight: 8 },
  value: { flexShrink: 1 },
  right: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 8,
  },
});

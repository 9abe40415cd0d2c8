/*
 * Joins a checkbox and its label in one pressable row. A press flips the field's own copy of the
 * state and tells the owner, whose next change of `isChecked` then overrides that copy.
 */
import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { TouchableProps } from '../touchableProps';
import { ChoiceRow } from './ChoiceRow';
import { QvCheckbox, type QvCheckboxProps } from './QvCheckbox';

export interface QvCheckboxFieldProps
  extends Omit<TouchableProps, 'style' | 'children' | 'disabled'>,
    Omit<QvCheckboxProps, 'hasError'> {
  label?: ReactNode;
  onChange?: (isChecked: boolean) => void;
  /** The box before the label instead of at the far end. */
  hasLeadingIcon?: boolean;
  wrapStyle?: StyleProp<ViewStyle>;
  error?: string;
}

/** Shows a press at once, before its owner has answered. */
export function QvCheckboxField({
  isChecked = false,
  isPartiallyChecked,
  label,
  onChange,
  disabled = false,
  hasLeadingIcon = false,
  color,
  wrapStyle,
  error,
  ...rest
}: QvCheckboxFieldProps) {
  const [shown, setShown] = useState(isChecked);
  // The last `isChecked` received, kept only to notice when the prop changes.
  const [owned, setOwned] = useState(isChecked);
  // Set during render, so React renders again before the outdated tick is drawn. The prop is
  // compared with its former value, not with `shown`: otherwise a press would be undone at once.
  if (owned !== isChecked) {
    setOwned(isChecked);
    setShown(isChecked);
  }

  // Starts from what is shown, so two quick presses on an empty box report true, then false, even
  // if the prop hasn't moved yet.
  function press() {
    onChange?.(!shown);
    setShown(!shown);
  }

  return (
    <ChoiceRow
      accessibilityRole="checkbox"
      onPress={press}
      {...rest}
      disabled={disabled}
      isChecked={shown && isPartiallyChecked ? 'mixed' : shown}
      isControlFirst={hasLeadingIcon}
      label={label}
      error={error}
      style={wrapStyle}
      control={
        <QvCheckbox
          isChecked={shown}
          isPartiallyChecked={isPartiallyChecked}
          disabled={disabled}
          hasError={Boolean(error)}
          color={color}
        />
      }
    />
  );
}

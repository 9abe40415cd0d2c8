/*
 * Joins a radio circle and its label in one pressable row. It either follows the `isChecked` it is
 * given or, without one, flips its own state; both ways `onChange` hears of the press.
 */
import { type ReactNode, useState } from 'react';

import type { TouchableProps } from '../touchableProps';
import { ChoiceRow } from './ChoiceRow';
import { Radio } from './Radio';

export interface RadioFieldProps extends Omit<TouchableProps, 'style' | 'children' | 'disabled'> {
  /** Not given, the field keeps its own state. */
  isChecked?: boolean;
  label?: ReactNode;
  onChange: (isChecked: boolean) => void;
  disabled?: boolean;
  /** The circle before the label instead of at the far end. */
  hasLeadingRadio?: boolean;
  hasError?: boolean;
  error?: string;
}

export function RadioField({
  isChecked,
  label,
  onChange,
  disabled = false,
  hasLeadingRadio = false,
  hasError,
  error,
  ...rest
}: RadioFieldProps) {
  const [own, setOwn] = useState(false);
  // An explicit false counts as given and wins over `own`.
  const shown = isChecked ?? own;

  // A press on a checked radio reports false. `RadioGroupField` ignores that argument and chooses
  // the item again.
  function press() {
    if (isChecked === undefined) setOwn(!shown);
    onChange(!shown);
  }

  return (
    <ChoiceRow
      accessibilityRole="radio"
      onPress={press}
      {...rest}
      disabled={disabled}
      isChecked={shown}
      isControlFirst={hasLeadingRadio}
      label={label}
      error={error}
      control={<Radio isChecked={shown} hasError={hasError} disabled={disabled} />}
    />
  );
}

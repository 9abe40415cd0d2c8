/*
 * Renders a list of items as radios and reports the value of the one pressed. Each radio gets an
 * explicit `isChecked`, so the choice lives in the group or its owner, not in the radios. The
 * group's error marks every circle and is written once below, while an item's error stands under
 * its own row.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { View, type ViewProps } from 'react-native';

import { arrowKeys } from '../arrowKeys';
import { QvInputFieldError } from '../fields/QvInputFieldError';
import { QvSpacer } from '../QvSpacer';
import { RadioField } from './RadioField';

export interface RadioGroupFieldProps<Value> extends ViewProps {
  /** Not given, the group keeps its own choice. */
  value?: Value;
  /**
   * The values must also differ as strings, because `String(item.value)` is the React key: 1 and
   * '1' would collide.
   */
  items: { value: Value; label: ReactNode; error?: string }[];
  onChange: (value: Value) => void;
  disabled?: boolean;
  error?: string;
  hasLeadingRadio?: boolean;
}

export function RadioGroupField<Value>({
  value,
  items,
  onChange,
  disabled = false,
  error,
  hasLeadingRadio,
  ...rest
}: RadioGroupFieldProps<Value>) {
  const [own, setOwn] = useState<Value | ''>('');
  // Only undefined leaves the choice to the group; null counts as a value given by the owner.
  const chosen = value === undefined ? own : value;
  // False also when `value` matches no item. All radios then stay in the tab order, as otherwise
  // none could be reached with Tab. With the second of three chosen, the tab indexes are -1, 0,
  // -1.
  const hasChoice = items.some((item) => item.value === chosen);

  function choose(next: Value) {
    if (value === undefined) setOwn(next);
    onChange(next);
  }

  return (
    <View role="radiogroup" {...arrowKeys('radio')} {...rest}>
      {items.map((item, position) => (
        <Fragment key={String(item.value)}>
          {position > 0 && <QvSpacer />}
          <RadioField
            label={item.label}
            error={item.error}
            isChecked={item.value === chosen}
            hasError={Boolean(error)}
            hasLeadingRadio={hasLeadingRadio}
            disabled={disabled}
            // The arrow keys lead from the chosen one to the others.
            tabIndex={hasChoice && item.value !== chosen ? -1 : 0}
            onChange={() => choose(item.value)}
          />
        </Fragment>
      ))}
      {Boolean(error) && (
        <>
          <QvSpacer size={1} />
          <QvInputFieldError>{error}</QvInputFieldError>
        </>
      )}
    </View>
  );
}

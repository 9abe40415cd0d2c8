/*
 * Shows the current choice in a button-like field and opens a modal list to change it. The choice
 * itself belongs to the caller: `value` comes in, `onChange` goes from the modal straight to the
 * caller, and the field changes only when a new `value` arrives. The one state kept here is
 * whether the list is open.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { InputFieldButton, type InputFieldButtonProps } from '../fields/InputFieldButton';
import { QvIcon } from '../QvIcon';
import { SelectFieldModal } from './SelectFieldModal';
import { findOption, type OptionExtractors } from './selectOptions';

/**
 * The button's own `value` is a text, so it gives way to one of the option's value type.
 */
export interface SelectFieldProps<Option, Value>
  extends OptionExtractors<Option, Value>,
    Omit<InputFieldButtonProps, 'value'> {
  options: readonly Option[];
  value?: Value;
  onChange: (value: Value) => void;
  /** The field's text, where it differs from the option's label. */
  selectionExtractor?: (option: Option) => string;
  modalTitle?: string;
  modalSubtitle?: string;
  /** Called each time the list has closed. */
  onGoBack?: () => void;
  /** A press only marks an option; a button takes it. */
  shouldConfirm?: boolean;
  /** A caret at the end of the field instead of a plus. */
  compact?: boolean;
}

export function SelectField<Option, Value>({
  options,
  value,
  onChange,
  valueExtractor,
  labelExtractor,
  selectionExtractor = labelExtractor,
  keyExtractor,
  renderOptionPrefix,
  label,
  modalTitle = label,
  modalSubtitle,
  onGoBack,
  shouldConfirm,
  compact = true,
  ...rest
}: SelectFieldProps<Option, Value>) {
  const [isOpen, setIsOpen] = useState(false);
  // Undefined when no option has this value; the field then gets neither text nor prefix.
  const chosen = findOption(options, value, valueExtractor);

  // The modal calls this after a choice as well as on leaving without one, so `onGoBack` does not
  // tell the two apart.
  function close() {
    setIsOpen(false);
    onGoBack?.();
  }

  // The remaining props are spread last on the button and win over those set here; an `onPress`
  // among them would replace the one that opens the list. The modal gets the raw `value`, not the
  // option found, and does its own matching.
  return (
    <>
      <InputFieldButton
        label={label}
        value={chosen && selectionExtractor(chosen)}
        isFocused={isOpen}
        onPress={() => setIsOpen(true)}
        renderLeft={chosen && renderOptionPrefix?.(chosen)}
        renderRight={compact ? <Caret /> : <QvIcon name="action-plus" size="xs" color="blue" />}
        {...rest}
      />
      <SelectFieldModal
        isVisible={isOpen}
        title={modalTitle}
        subtitle={modalSubtitle}
        options={options}
        value={value}
        onChange={onChange}
        onGoBack={close}
        shouldConfirm={shouldConfirm}
        valueExtractor={valueExtractor}
        labelExtractor={labelExtractor}
        keyExtractor={keyExtractor}
        renderOptionPrefix={renderOptionPrefix}
      />
    </>
  );
}

/**
 * The 4 px above lower the caret a little within the field.
 */
function Caret() {
  return (
    <View testID="select-caret-down" style={{ paddingTop: 4 }}>
      <QvIcon name="caret-caret" size="xs" />
    </View>
  );
}

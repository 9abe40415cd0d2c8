import type { ComponentType, ReactNode } from 'react';

import { InputFieldButton } from '@/design-system/fields/InputFieldButton';
import { QvIcon } from '@/design-system/QvIcon';

import type { DateBounds } from './pickedDates';
import type { PickerModalProps } from './pickerModals';
import { useToggle } from './useToggle';

export interface PickerFieldProps extends DateBounds {
  date?: Date;
  /** Where the picker opens as long as there is no date. */
  firstDate?: Date;
  label?: string;
  /** Gets the date-time with only the picked part changed; the field shows it once `date` is that. */
  onConfirm: (date: Date) => void;
  hasError?: boolean;
  /** A caret at the end of the field instead of its own icon. */
  hasCaret?: boolean;
  renderRight?: ReactNode;
  testID?: string;
}

interface Look {
  Picker: ComponentType<PickerModalProps>;
  text: string;
  error?: string;
  icon: string;
}

/** Shows a date or a time, and opens its picker when pressed. */
export function PickerField({
  Picker,
  text,
  error,
  icon,
  label,
  date,
  firstDate,
  onConfirm,
  hasError = false,
  hasCaret = true,
  renderRight = <QvIcon name={hasCaret ? 'caret-caret' : icon} />,
  testID,
  ...bounds
}: PickerFieldProps & Look) {
  const [isOpen, { toggleOn, toggleOff }] = useToggle();

  return (
    <>
      <InputFieldButton
        label={label}
        testID={testID}
        value={text}
        isFocused={isOpen}
        error={hasError ? error : undefined}
        onPress={toggleOn}
        renderRight={renderRight}
      />
      <Picker
        {...bounds}
        isVisible={isOpen}
        date={date ?? firstDate}
        onCancel={toggleOff}
        onConfirm={(picked) => {
          toggleOff();
          onConfirm(picked);
        }}
      />
    </>
  );
}

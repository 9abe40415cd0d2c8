import type { ReactNode } from 'react';

import { DATE_FORMAT, format } from '@/core/dates';
import { loc } from '@/core/localisation';
import { InputFieldButton } from '@/design-system/fields/InputFieldButton';
import { QvIcon } from '@/design-system/QvIcon';

import type { DateBounds } from './pickedDates';
import { DatePickerModal } from './pickerModals';
import { useToggle } from './useToggle';

export interface DateInputProps extends DateBounds {
  date?: Date;
  label?: string;
  /** Gets the date-time with another day; the field shows it once `date` is that. */
  onConfirm: (date: Date) => void;
  hasError?: boolean;
  errorText?: string;
  /** A caret at the end of the field instead of a calendar. */
  hasCaret?: boolean;
  renderRight?: ReactNode;
  testID?: string;
}

export function DateInput({
  date,
  label = loc.t('day-period'),
  onConfirm,
  hasError = false,
  errorText = loc.t('se_ha_producido_un_error'),
  hasCaret = true,
  renderRight,
  testID,
  ...picker
}: DateInputProps) {
  const [isOpen, { toggleOn, toggleOff }] = useToggle();

  return (
    <>
      <InputFieldButton
        label={label}
        testID={testID}
        value={date ? format(date, DATE_FORMAT) : ''}
        isFocused={isOpen}
        error={hasError ? errorText : undefined}
        onPress={toggleOn}
        renderRight={renderRight ?? <QvIcon name={hasCaret ? 'caret-caret' : 'action-calendar'} />}
      />
      <DatePickerModal
        {...picker}
        isVisible={isOpen}
        date={date}
        onCancel={toggleOff}
        onConfirm={(picked) => {
          toggleOff();
          onConfirm(picked);
        }}
      />
    </>
  );
}

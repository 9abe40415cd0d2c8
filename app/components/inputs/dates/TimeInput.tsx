import { format, HOUR_24_MINUTE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';
import { InputFieldButton } from '@/design-system/fields/InputFieldButton';
import { QvIcon } from '@/design-system/QvIcon';

import type { DateInputProps } from './DateInput';
import { TimePickerModal } from './pickerModals';
import { useToggle } from './useToggle';

type TimeInputProps = Omit<DateInputProps, 'errorText'>;

export function TimeInput({
  date,
  label = loc.t('new-time-period'),
  onConfirm,
  hasError = false,
  hasCaret = true,
  renderRight,
  testID,
  ...picker
}: TimeInputProps) {
  const [isOpen, { toggleOn, toggleOff }] = useToggle();

  return (
    <>
      <InputFieldButton
        label={label}
        testID={testID}
        value={date ? format(date, HOUR_24_MINUTE_FORMAT) : ''}
        isFocused={isOpen}
        // Without words, but as high as the error of the date beside it.
        error={hasError ? ' ' : undefined}
        onPress={toggleOn}
        renderRight={renderRight ?? <QvIcon name={hasCaret ? 'caret-caret' : 'action-clock'} />}
      />
      <TimePickerModal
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

/*
 * Shows the date and time inputs and the picker modal opened by a plain button. One date in state
 * is shared by both date-time inputs, the time input and the modal, so a change in one shows in
 * the others. The date of birth is kept apart and starts empty.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { DateInput } from '@/components/inputs/dates/DateInput';
import { DateTimeInput } from '@/components/inputs/dates/DateTimeInput';
import { DatePickerModal } from '@/components/inputs/dates/pickerModals';
import { TimeInput } from '@/components/inputs/dates/TimeInput';
import { useToggle } from '@/components/inputs/dates/useToggle';
import { QvButton } from '@/design-system/QvButton';

import { Sample } from '../Sample';

/**
 * Months count from zero, so 11 is December: this is 24 December 2026, 09:30 local time.
 */
const start = new Date(2026, 11, 24, 9, 30);
/**
 * Bounds on the same day as start; at(8) is 08:00 sharp, as the minutes left out are zero.
 */
const at = (hour: number) => new Date(2026, 11, 24, hour);

export function DateInputs() {
  const [date, setDate] = useState<Date | undefined>(start);
  const [birth, setBirth] = useState<Date>();
  const [isOpen, { toggleOn, toggleOff }] = useToggle();
  return (
    <>
      <Sample title="A date with its time">
        <DateTimeInput date={date} onConfirm={setDate} testID="date-time" />
        <DateTimeInput date={date} onConfirm={setDate} hasError />
      </Sample>
      <Sample title="Apart, with bounds">
        <View style={{ flexDirection: 'row' }}>
          <DateInput
            label="Date of birth"
            date={birth}
            onConfirm={setBirth}
            testID="birth"
            hasCaret={false}
            maximumDate={start}
          />
        </View>
        <View style={{ flexDirection: 'row' }}>
          <TimeInput
            label="Between 8 and 14"
            date={date}
            onConfirm={setDate}
            testID="hours"
            hasCaret={false}
            minimumDate={at(8)}
            maximumDate={at(14)}
          />
        </View>
      </Sample>
      <Sample title="Without a field" isRow>
        <QvButton testID="jump" onPress={toggleOn}>
          Jump to a date
        </QvButton>
        <DatePickerModal
          isVisible={isOpen}
          date={date}
          onCancel={toggleOff}
          onConfirm={(picked) => {
            // The modal is visible only as long as isOpen is true, so confirming has to close it
            // here, just as onCancel does.
            toggleOff();
            setDate(picked);
          }}
        />
      </Sample>
    </>
  );
}

/*
 * Shows a start and an end time as two time inputs in one row, with room for children beside them
 * and an error below. It keeps no state of its own: "HH:mm" texts come in, are turned into dates
 * for the picker, and a confirmed date goes back as text through the callback of its input. The
 * caller must pass the changed text back down for it to show.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TimeInput } from '@/components/inputs/dates/TimeInput';
import { loc } from '@/core/localisation';
import { QvInputFieldError } from '@/design-system/fields/QvInputFieldError';

import { fromPickerDate, toPickerDate } from './times';

interface HoursFieldsProps {
  start: string;
  end: string;
  onChangeStart: (start: string) => void;
  onChangeEnd: (end: string) => void;
  /** Stands under both. */
  error?: string;
  /** What follows in the same row. */
  children?: ReactNode;
  testID: string;
}

/** From when to when, side by side. */
export function HoursFields(props: HoursFieldsProps) {
  const { start, end, onChangeStart, onChangeEnd, error, children, testID } = props;
  // Each input's test ID grows out of the given one and is also its key in the row: "work-period"
  // gives "work-period-from" and "work-period-to".
  const inputs = [
    {
      label: loc.t('calendar_configuration_schedule_add_hours_placeholder_from'),
      time: start,
      onChange: onChangeStart,
      testID: `${testID}-from`,
    },
    {
      label: loc.t('calendar_configuration_schedule_add_hours_placeholder_to'),
      time: end,
      onChange: onChangeEnd,
      testID: `${testID}-to`,
    },
  ];
  return (
    <View testID={testID}>
      <View style={styles.row}>
        {inputs.map(({ time, onChange, ...input }) => (
          <View key={input.testID} style={styles.input}>
            <TimeInput
              {...input}
              date={toPickerDate(time)}
              onConfirm={(date) => onChange(fromPickerDate(date))}
              hasCaret={false}
            />
          </View>
        ))}
        {children}
      </View>
      {error && <QvInputFieldError>{error}</QvInputFieldError>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  input: { flex: 1 },
});

/*
 * Puts a date field and a time field side by side over the same `date` and `onConfirm`. Confirming
 * the date hands over a whole date-time with the old time kept, so the owner can store it as it
 * is. `testID` marks the row, not the fields.
 */
import { StyleSheet, View } from 'react-native';

import { DateInput } from './DateInput';
import { TimeInput } from './TimeInput';

interface DateTimeInputProps {
  date?: Date;
  dateLabel?: string;
  timeLabel?: string;
  onConfirm: (date: Date) => void;
  hasError?: boolean;
  testID?: string;
}

/** Two fields for one date-time. */
export function DateTimeInput({ dateLabel, timeLabel, testID, ...rest }: DateTimeInputProps) {
  return (
    <View style={styles.row} testID={testID}>
      <View style={styles.date}>
        <DateInput {...rest} label={dateLabel} />
      </View>
      <View style={styles.time}>
        <TimeInput {...rest} label={timeLabel} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', maxWidth: 500 },
  date: { flex: 3, paddingRight: 16 },
  time: { flex: 2, width: 100 },
});

import { StyleSheet, View } from 'react-native';

import { palette } from '@/design-system/palette';

import { DEFAULT_SLOT_HEIGHT } from '../shared/constants';
import { DateBubble } from './DateBubble';

const DATE_COLUMN_WIDTH = 50;

/** One cell of the date column: the first row of a day shows the day, the others leave it empty. */
export function AllEventsDateSectionHeader({ date, isToday }: { date?: string; isToday: boolean }) {
  return (
    <View style={styles.cell}>
      {date !== undefined && <DateBubble date={date} isToday={isToday} hasWeekday />}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: DATE_COLUMN_WIDTH,
    height: DEFAULT_SLOT_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
});

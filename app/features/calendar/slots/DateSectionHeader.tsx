/*
 * Heads one day of the agenda with its bubble, its weekday and the arrows. The row finds its place
 * among the headers through `dayIndexes`, and an arrow calls `scrollByDay` with -1 or 1, leaving
 * the scrolling itself to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { addDays, DATE_FORMAT_DAY_TEXT, type DateInput, format } from '@/core/dates';
import { getCapitalisedString } from '@/core/utils/texts';
import { getColorWithOpacity } from '@/design-system/colors';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

import { DEFAULT_SLOT_HEIGHT } from '../shared/constants';
import { DateBubble } from './DateBubble';

/**
 * Also labels the arrows, with the calendar day before or after; that matches the scrolling as
 * long as the headers are consecutive days.
 */
const weekdayOf = (date: DateInput) => getCapitalisedString(format(date, DATE_FORMAT_DAY_TEXT));

interface DateSectionHeaderProps {
  date: string;
  index: number;
  /**
   * The list positions of the day headers, in the order of the days; the header's own `index` must
   * be among them.
   */
  dayIndexes: readonly number[];
  todayIndex: number;
  scrollByDay: (step: 1 | -1) => void;
}

/** A day's header, with arrows to the days around it. */
export function DateSectionHeader(props: DateSectionHeaderProps) {
  const { date, index, dayIndexes, todayIndex, scrollByDay } = props;
  // With headers at 0, 4 and 9, the row at 4 gets 1 and shows both arrows. The one at 0 has no
  // arrow up, and the one at 9, with 2 of a length of 3, has none down.
  const day = dayIndexes.indexOf(index);
  return (
    <View style={styles.header} testID="agenda-day">
      <DateBubble date={date} isToday={index === todayIndex} />
      <QvText type={textTypes.body.medium} numberOfLines={1} style={styles.weekday}>
        {weekdayOf(date)}
      </QvText>
      {day > 0 && (
        <QvIcon
          name={QvIcons.ArrowArrowUp}
          onPress={() => scrollByDay(-1)}
          accessibilityLabel={weekdayOf(addDays(date, -1))}
        />
      )}
      {day < dayIndexes.length - 1 && (
        <QvIcon
          name={QvIcons.ArrowArrowDown}
          onPress={() => scrollByDay(1)}
          accessibilityLabel={weekdayOf(addDays(date, 1))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: DEFAULT_SLOT_HEIGHT,
    paddingLeft: 14,
    paddingRight: 4,
    backgroundColor: palette.white,
    boxShadow: `0 2px 4px ${getColorWithOpacity('gray900', 0.12)}`,
  },
  weekday: { flex: 1, marginLeft: 12 },
});

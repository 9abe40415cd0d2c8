/*
 * Formats one date into a circle of fixed size, on request with the short weekday in lower case
 * above the number. The caller decides what counts as today; nothing here reads the clock.
 */
import { StyleSheet, View } from 'react-native';

import { DATE_FORMAT_DAY, DATE_FORMAT_DAY_TEXT_SHORT, type DateInput, format } from '@/core/dates';
import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

interface DateBubbleProps {
  date: DateInput;
  isToday: boolean;
  hasWeekday?: boolean;
}

/** The day of the month in a circle, blue for today. */
export function DateBubble({ date, isToday, hasWeekday = false }: DateBubbleProps) {
  const color = isToday ? 'white' : 'gray900';
  return (
    <View style={[styles.bubble, isToday && styles.today]}>
      {hasWeekday && (
        <QvText type={null} color={color} style={styles.weekday} numberOfLines={1}>
          {format(date, DATE_FORMAT_DAY_TEXT_SHORT).toLocaleLowerCase()}
        </QvText>
      )}
      <QvText type={textTypes.body.medium} color={color} style={hasWeekday && styles.tight}>
        {format(date, DATE_FORMAT_DAY)}
      </QvText>
    </View>
  );
}

const SIZE = 40;

/**
 * Weekday and number together take 10 + 18 = 28 px of line height, which fits in the 40 px circle.
 * `tight` applies to that pair alone, so a number without a weekday keeps its usual line height.
 */
const styles = StyleSheet.create({
  bubble: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.gray200,
  },
  today: { backgroundColor: palette.blue },
  weekday: { fontFamily: textTypes.body.regular.family, fontSize: 9, lineHeight: 10 },
  tight: { lineHeight: 18 },
});

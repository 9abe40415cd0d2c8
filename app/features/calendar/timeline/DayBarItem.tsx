/*
 * Draws the heading of a single day, with the day's number in a circle beside its capitalised
 * name.
 */
import { StyleSheet, View } from 'react-native';

import { DATE_FORMAT_DAY, DATE_FORMAT_DAY_TEXT, format, isToday } from '@/core/dates';
import { getCapitalisedString } from '@/core/utils/texts';
import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

/** The day view's bar: the day's number and its full name. */
export function SingleDayBarItem({ date }: { date: Date }) {
  // Decides the circle's fill and the number's colour together, as each is legible only with its
  // partner: white on blue, black on gray.
  const isCurrent = isToday(date);
  return (
    <View style={styles.bar}>
      <View style={[styles.number, isCurrent && styles.today]}>
        <QvText type={textTypes.body.smallMedium} color={isCurrent ? 'white' : 'black'}>
          {format(date, DATE_FORMAT_DAY)}
        </QvText>
      </View>
      <QvText type={textTypes.body.medium}>
        {getCapitalisedString(format(date, DATE_FORMAT_DAY_TEXT))}
      </QvText>
    </View>
  );
}

/**
 * The radius of 16 is half the side of 32, which makes the box round. today replaces the fill
 * alone, so nothing moves.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14 },
  number: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.gray200,
  },
  today: { backgroundColor: palette.blue },
});

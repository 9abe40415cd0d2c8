/*
 * Draws the chip that names the day above its messages. Today and yesterday have words of their
 * own, any other day shows its long date, capitalised.
 */
import { StyleSheet, View } from 'react-native';

import { addDays, format, isSameDay, isToday, LONG_DATE_FORMAT, now } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getCapitalisedString } from '@/core/utils/texts';
import { palette } from '@/design-system/palette';
import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';

function nameDay(date: number): string {
  if (isToday(date)) return loc.t('mobile_app_for_patients_chat_today');
  // Goes by the calendar day and not by hours passed: at 00:10, a message from 23:50 already
  // counts as yesterday's, though it is twenty minutes old.
  if (isSameDay(date, addDays(now(), -1))) return loc.t('mobile_app_for_patients_chat_yesterday');
  return getCapitalisedString(format(date, LONG_DATE_FORMAT));
}

export function DaySeparator({ date }: { date: number }) {
  return (
    <View style={styles.row}>
      <View style={styles.chip}>
        <QvText type={textTypes.body.xSmallMedium} color="gray600">
          {nameDay(date)}
        </QvText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', paddingVertical: 12 },
  chip: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: palette.gray200,
  },
});

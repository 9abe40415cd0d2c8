/*
 * Shows a schedule's display name with its address beneath, one line each, centred in the height
 * of the row.
 */
import { StyleSheet, View } from 'react-native';

import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { getScheduleAddressText } from '@/store/schedules/addressText';

import type { ScheduleItemRecord } from '../requests/types';

/** Names the place where the rows below it take place. */
export function ScheduleItem({ schedule }: { schedule: ScheduleItemRecord }) {
  // An empty address drops the second line altogether, so that the name alone is centred.
  const address = getScheduleAddressText(schedule, true);
  return (
    <View style={styles.texts}>
      <QvText type={textTypes.body.smallMedium} numberOfLines={1}>
        {schedule.displayName ?? ''}
      </QvText>
      {address !== '' && (
        <QvText type={textTypes.body.xSmallRegular} color="gray600" numberOfLines={1}>
          {address}
        </QvText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, justifyContent: 'center', paddingRight: 8 },
});

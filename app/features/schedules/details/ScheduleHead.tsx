/*
 * Shows the mark, name and address of a schedule, centred at the top of its page. An empty display
 * name falls back to `name`.
 */
import { StyleSheet, View } from 'react-native';

import { Roboto } from '@/design-system/ScaledText';
import { getScheduleAddressText } from '@/store/schedules/addressText';
import type { ScheduleDetails } from '@/store/schedules/types';

import { ScheduleMark } from '../ScheduleMark';

export function ScheduleHead({ schedule }: { schedule: ScheduleDetails }) {
  // An empty text means there is no address; the element is then left out, so that the column's
  // gap adds no blank space.
  const address = getScheduleAddressText(schedule);
  return (
    <View style={styles.head}>
      <ScheduleMark isLarge color={schedule.colorSchemas?.baseColor} />
      <Roboto size="xl" weight="bold" align="center">
        {schedule.displayName || schedule.name}
      </Roboto>
      {address !== '' && (
        <Roboto color="gray600" align="center">
          {address}
        </Roboto>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ head: { alignItems: 'center', gap: 8, margin: 16 } });

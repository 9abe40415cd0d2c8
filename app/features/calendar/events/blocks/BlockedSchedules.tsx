/*
 * Lists schedules one under another, each with its name and, where there is one, its address in
 * smaller grey text.
 */
import { View } from 'react-native';

import { QvText } from '@/design-system/QvText';
import { textTypes } from '@/design-system/typography';
import { getScheduleAddressText } from '@/store/schedules/addressText';
import type { Schedule } from '@/store/schedules/types';

/** The names and addresses of the schedules that a block covers. */
export function BlockedSchedules({ schedules }: { schedules: readonly Schedule[] }) {
  return (
    <View>
      {schedules.map((schedule) => {
        // An empty address gets no text element at all, so it leaves no blank line under the name.
        const address = getScheduleAddressText(schedule, true);
        return (
          <View key={schedule.id}>
            <QvText>{schedule.displayName || schedule.name}</QvText>
            {address !== '' && (
              <QvText type={textTypes.body.smallRegular} color="gray600">
                {address}
              </QvText>
            )}
          </View>
        );
      })}
    </View>
  );
}

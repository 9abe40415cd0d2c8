/*
 * Shows where a visit takes place: the schedule's name, with address and room below when they are
 * known.
 */
import type { Appointment } from '@/store/appointments/types';

import { DetailsItem } from './DetailsItem';

export function ScheduleItem({ appointment }: { appointment: Appointment }) {
  // An empty display name falls back to the plain name too.
  const { schedule, scheduleAddress, roomName } = appointment;
  if (!schedule) return null;
  return (
    <DetailsItem
      icon="locations-pin"
      title={schedule.displayName || schedule.name}
      lines={[scheduleAddress, roomName]}
      testID="schedule-room-name"
    />
  );
}

import { ATTENDANCE_STATUS } from '@/core/appointmentStatus';
import { addDays, isAfter, isBefore } from '@/core/dates';
import { EventFrom } from '@/core/utils/eventFrom';
import type { Appointment } from '@/store/appointments/types';

type Visit = Pick<Appointment, 'end' | 'attendance' | 'noShowIsReported' | 'scheduledBy'>;

/**
 * Whether "did not come" needs a confirmation: of a visit that the patient booked, and that ended less than
 * a day ago, it is reported as a no-show.
 */
export function getIsAttendanceCancelationWithConfirmation(visit: Visit) {
  const { end, attendance, noShowIsReported } = visit;
  if (!end) return false;
  const now = Date.now();
  return (
    isBefore(end, now) &&
    isAfter(addDays(end, 1), now) &&
    attendance !== ATTENDANCE_STATUS.NOT_VISITED &&
    !noShowIsReported &&
    EventFrom.isFromPatient(visit)
  );
}

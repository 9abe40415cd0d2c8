/*
 * Lets the user mark whether the patient came, and asks back first where the mark would report a
 * no-show. A press goes through that check to save, which chooses the new value; the instant
 * setting then sends it with its callback.
 */
import { trackEvent } from '@/analytics';
import { useInstantSetting } from '@/components/saving/useInstantSetting';
import { ATTENDANCE_STATUS } from '@/core/appointmentStatus';
import { getIsDateBeforeEndOfToday } from '@/core/dates';
import { loc } from '@/core/localisation';
import { showAlert } from '@/platform/alert';
import { useMutation } from '@/store';
import { UPDATE_ATTENDANCE } from '@/store/appointments/mutations';
import type { Appointment } from '@/store/appointments/types';

import { DetailsItem } from '../rows/DetailsItem';
import { AttendanceToggle } from './AttendanceToggle';
import { getIsAttendanceCancelationWithConfirmation } from './attendance';

interface StatusItemProps {
  appointment: Appointment;
}

const { UNKNOWN, VISITED, NOT_VISITED } = ATTENDANCE_STATUS;

/** Whether the patient came, once that can be said. */
export function StatusItem({ appointment }: StatusItemProps) {
  const { id, start } = appointment;
  const { action: update } = useMutation(UPDATE_ATTENDANCE);
  const { value: attendance, choose } = useInstantSetting(appointment.attendance, (status) =>
    update({
      variables: { appointmentId: id, attendanceStatus: status ?? UNKNOWN, date: start ?? '' },
    }),
  );
  // Placed after the hooks, which must run in the same order on every draw. A visit without a
  // start or from tomorrow on has no toggle.
  if (!start || !getIsDateBeforeEndOfToday(start)) return null;

  function save(pressed: number) {
    // Pressed again, the mark goes.
    choose(pressed === attendance ? UNKNOWN : pressed);
    trackEvent('appointment', 'changeAttendance', {
      label: pressed === VISITED ? 'Completed' : 'Absent',
    });
  }

  function press(pressed: number) {
    // The current mark replaces the one in the appointment. So if "did not come" is already set,
    // pressing it again takes it off without a question.
    const needsConfirmation =
      pressed === NOT_VISITED &&
      getIsAttendanceCancelationWithConfirmation({ ...appointment, attendance });
    // With a question, saving waits for the destructive button; closing the alert leaves the mark
    // as it was.
    if (!needsConfirmation) return save(pressed);
    showAlert('', loc.t('do_you_really_want_to_report_no_show'), [
      { text: loc.t('close'), style: 'cancel' },
      { text: loc.t('report_no_show'), style: 'destructive', onPress: () => save(pressed) },
    ]);
  }

  return (
    <DetailsItem>
      <AttendanceToggle attendance={attendance} onPress={press} />
    </DetailsItem>
  );
}

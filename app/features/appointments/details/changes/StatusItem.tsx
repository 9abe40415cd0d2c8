import { trackEvent } from '@/analytics';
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
import { takeBack } from './takeBack';
import { expectAnswer, updateVisit } from './updateVisit';

interface StatusItemProps {
  appointment: Appointment;
  onRefused: () => void;
}

const { UNKNOWN, VISITED, NOT_VISITED } = ATTENDANCE_STATUS;

/** Whether the patient came, once that can be said. */
export function StatusItem({ appointment, onRefused }: StatusItemProps) {
  const { action: updateAttendance } = useMutation(UPDATE_ATTENDANCE);
  const { id, start, attendance } = appointment;
  if (!start || !getIsDateBeforeEndOfToday(start)) return null;

  function save(pressed: number) {
    // Pressed again, the mark goes.
    const attendanceStatus = pressed === attendance ? UNKNOWN : pressed;
    updateAttendance({
      variables: { appointmentId: id, attendanceStatus, date: start ?? '' },
      optimisticResponse: {
        updateAttendance: expectAnswer(id, { attendance: attendanceStatus }),
      },
      update: (cache, { data }) =>
        updateVisit(cache, id, { attendance: data?.updateAttendance?.attendance }),
    }).catch(takeBack(onRefused));
    trackEvent('appointment', 'changeAttendance', {
      label: pressed === VISITED ? 'Completed' : 'Absent',
    });
  }

  function press(pressed: number) {
    const needsConfirmation =
      pressed === NOT_VISITED && getIsAttendanceCancelationWithConfirmation(appointment);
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

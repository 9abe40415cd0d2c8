/*
 * Draws the two dialogs that can interrupt the saving of an existing visit: one for a new time,
 * one for a visit that belongs to a series. It keeps no state of its own. What
 * `useSaveAppointment` returns says which dialog is visible, and each answer goes back to it,
 * where it is noted and the interrupted save runs again.
 */
import { loc } from '@/core/localisation';
import { getPatientFullName } from '@/core/utils/texts';

import { SeriesQuestion } from '../../confirmations/SeriesQuestion';
import { useAppointmentValues } from '../useAppointmentValues';
import { RescheduleModal } from './RescheduleModal';
import type { useSaveAppointment } from './useSaveAppointment';

interface SaveQuestionsProps {
  appointmentId: number;
  /**
   * Taken from what the hook returns, so a member renamed there fails to compile here.
   */
  saving: ReturnType<typeof useSaveAppointment>;
}

/** What a change of an existing visit means for its patient, for others and for its series. */
export function SaveQuestions({ appointmentId, saving }: SaveQuestionsProps) {
  const { patient, scheduleId } = useAppointmentValues('patient', 'scheduleId');
  // Without a patient in the form both dialogs get an empty name instead of failing.
  const about = patient ? getPatientFullName(patient) : '';
  return (
    <>
      <RescheduleModal
        about={about}
        appointmentId={appointmentId}
        scheduleId={scheduleId}
        isVisible={saving.moved !== undefined}
        hasPatientContactInfo={Boolean(patient?.email || patient?.phone)}
        newDate={saving.moved?.newStart}
        onClose={saving.closeMoved}
        onConfirm={({ isInformChecked, isAdvanceAppointmentChecked }) =>
          saving.confirmMoved({
            notifyPatient: isInformChecked,
            sendAdvanceAppointment: isAdvanceAppointmentChecked,
          })
        }
      />
      <SeriesQuestion
        isVisible={saving.isOneOfSeries}
        about={about}
        message={loc.t('do_you_want_edit_only_this_appoiments_or_all_future_appoiments')}
        onlyThis={loc.t('edit_only_this_appoiment')}
        thisAndFollowing={loc.t('edit_this_and_all_following_appoiments')}
        onAnswer={saving.answerSeries}
      />
    </>
  );
}

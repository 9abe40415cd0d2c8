/*
 * Sends the cancellation of a visit, then tracks it, handles sync issues and closes the screen
 * towards the calendar. A failed request is not taken at its word: the visit is asked for again,
 * and if it turns out to be cancelled, the flow goes on as after a success. If the connection was
 * lost, a ref remembers the open outcome, and a later change of the status passed in can still
 * complete the flow.
 */
import { useRef } from 'react';

import { trackEvent } from '@/analytics';
import { useDeletion } from '@/components/saving/useDeletion';
import { handleStatus } from '@/core/appointmentStatus';
import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { isNetworkError, logErrorFromException, messageOf } from '@/core/logger';
import { hideToast } from '@/core/toastChannel';
import { getCalendarSettings } from '@/features/calendar/shared/atoms';
import { handleSyncIssues } from '@/features/calendar/shared/syncIssues';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';
import { CANCEL_APPOINTMENT } from '@/store/appointments/mutations';
import { GET_APPOINTMENT_BY_ID } from '@/store/appointments/queries';
import { askNow } from '@/store/askNow';

import type { Notices } from '../../confirmations/NotifyPatientModal';
import type { SeriesMode } from '../../confirmations/SeriesQuestion';

interface Cancellation extends Notices {
  appointmentId: number;
  recurrentMode: SeriesMode;
}

/** For a cancellation without an answer: it may have arrived all the same. */
async function isCancelled(id: number) {
  // A failed lookup ends as undefined instead of throwing, so its error cannot replace the one
  // from the cancellation.
  const data = await askNow(GET_APPOINTMENT_BY_ID, { id }).catch(() => undefined);
  return handleStatus(data?.getAppointment?.status).isCanceled;
}

export type Cancelling = ReturnType<typeof useCancelAppointment>;

/** Cancels a visit and goes back to the calendar, which then shows it. */
export function useCancelAppointment(status?: number | null) {
  const { action: sendCancellation } = useMutation(CANCEL_APPOINTMENT);
  const { isDeleting, remove } = useDeletion();
  const close = useCloseScreen();
  // A ref, since it is read in a later effect and no drawing depends on it.
  const isUnanswered = useRef(false);

  async function send({ appointmentId, recurrentMode, ...notices }: Cancellation) {
    const notifyPatient = notices.isInformChecked;
    const sendAdvanceAppointment = notices.isAdvanceAppointmentChecked;
    // Reset for each attempt, or an old network error could make a later change of status finish
    // the flow.
    isUnanswered.current = false;
    try {
      await sendCancellation({
        variables: {
          appointmentId,
          notifyPatient,
          recurrentMode,
          input: { reason: 0, sendAdvanceAppointment },
        },
      });
    } catch (failure) {
      // Returning without an error counts as success, so cancel goes on to finish.
      if (await isCancelled(appointmentId)) return;
      // Just a network error leaves the outcome open. After any other failure this stays false,
      // and a later cancelled status does not close the screen.
      isUnanswered.current = isNetworkError(messageOf(failure));
      logErrorFromException({
        errorFromExceptionValue: failure,
        errorMessageOrigin: 'ON_CANCEL_APPOINTMENT_ERROR',
      });
      // Thrown on so that cancel stops before finish and remove learns of the failure.
      throw failure;
    }
  }

  async function finish() {
    const { selectedCalendar } = await getCalendarSettings();
    trackEvent('dappEvents', 'appointmentCancel', {
      label: 'by doctor',
      properties: { object_type: 'selected_calendar_view', object_value: selectedCalendar },
    });
    // Awaited before closing, so the calendar is not opened until this has settled.
    await handleSyncIssues();
    close(() => openScreenWithPush(SCREEN_KEY_CALENDAR));
  }

  const { isCanceled } = handleStatus(status);
  // After a normal success the ref is false, so the status turning to cancelled does not run
  // finish a second time.
  useOnChange(isCanceled, () => {
    // The connection is back and shows that the cancellation had arrived: to try again would be wrong.
    if (!isCanceled || !isUnanswered.current) return;
    hideToast();
    finish();
  });

  /** `about` tells whose visit it is. */
  const cancel = (cancellation: Cancellation, about: string) =>
    remove(
      async () => {
        // The order matters: finish leaves the screen and must not run unless send has come back
        // without an error.
        await send(cancellation);
        await finish();
      },
      loc.t('cancel_appointment'),
      about,
    );

  return { isCancelling: isDeleting, cancel };
}

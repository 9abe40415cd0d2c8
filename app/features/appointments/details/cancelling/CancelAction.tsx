/*
 * Shows the bin button and leads through up to two questions before a visit is cancelled. A visit
 * that belongs to a series is asked about its extent first, then both paths meet at the question
 * of notices. The answers are gathered here and passed to the cancel function of the caller, which
 * does the sending.
 */
import { useState } from 'react';

import { APPOINTMENT_PAYMENT_STATUS } from '@/core/appointmentStatus';
import { getLongDateFormat } from '@/core/dates';
import { loc } from '@/core/localisation';
import { getPatientFullName } from '@/core/utils/texts';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import type { Appointment } from '@/store/appointments/types';

import { NotifyPatientModal } from '../../confirmations/NotifyPatientModal';
import { type SeriesMode, SeriesQuestion } from '../../confirmations/SeriesQuestion';
import type { Cancelling } from './useCancelAppointment';

interface CancelActionProps extends Cancelling {
  appointment: Appointment;
}

/** The bin: asks how much of a series to cancel, and who is to be told. */
export function CancelAction({ appointment, isCancelling, cancel }: CancelActionProps) {
  // One state for both questions, so they cannot be open together; undefined means that neither
  // is.
  const [question, setQuestion] = useState<'series' | 'notices'>();
  // A visit without recurrent settings skips the series question and is therefore cancelled with
  // this initial 0.
  const [recurrentMode, setRecurrentMode] = useState<SeriesMode>(0);
  const { id, scheduleId, patient, start, recurrentSettings, onlinePaymentStatus } = appointment;
  // Names the visit in both questions and in the call to cancel. Missing parts are dropped before
  // joining, so a date without a patient stands alone without a comma, and with neither the text
  // is empty.
  const about = [patient && getPatientFullName(patient), start && getLongDateFormat(start)]
    .filter(Boolean)
    .join(', ');

  // No mode means that the question was left without an answer, which closes it. The comparison is
  // with undefined because 0 is a valid mode and would fail a plain truth test.
  function answerSeries(mode?: SeriesMode) {
    if (mode !== undefined) setRecurrentMode(mode);
    setQuestion(mode === undefined ? undefined : 'notices');
  }

  // The bin is disabled and the modal shows as loading while a cancellation runs. The spread of
  // notices comes first in onConfirm, so the id and the mode from here have the last word.
  return (
    <>
      <QvIcon
        name={QvIcons.ActionBin}
        offset="right"
        isDisabled={isCancelling}
        onPress={() => setQuestion(recurrentSettings?.id ? 'series' : 'notices')}
        accessibilityLabel={loc.t('cancel_appointment')}
        testID="cancel-button"
      />
      <SeriesQuestion
        isVisible={question === 'series'}
        about={about}
        message={loc.t('do_you_want_cancel_only_this_appoiments_or_all_future_appoiments')}
        onlyThis={loc.t('cancel_only_this_appoiment')}
        thisAndFollowing={loc.t('cancel_this_and_all_following_appoiments')}
        onAnswer={answerSeries}
      />
      <NotifyPatientModal
        {...getCancellationTexts(onlinePaymentStatus)}
        about={about}
        appointmentId={id}
        scheduleId={scheduleId}
        isVisible={question === 'notices'}
        isLoading={isCancelling}
        notifyPatientText={loc.t(
          'calendar_appointment_cancellation_modal_checkbox_notify_patient_reasons',
        )}
        hasPatientContactInfo={Boolean(patient?.email || patient?.phone)}
        onConfirm={(notices) => cancel({ ...notices, appointmentId: id, recurrentMode }, about)}
        onClose={() => setQuestion(undefined)}
      />
    </>
  );
}

/** Who has paid online gets the money back. */
function getCancellationTexts(onlinePaymentStatus: number | null) {
  const { PAID, REFUNDED_FAILED } = APPOINTMENT_PAYMENT_STATUS;
  // A refund that failed before is treated like a payment that still stands. Just the wording is
  // chosen here; nothing about the refund goes into the cancellation.
  if (onlinePaymentStatus === PAID || onlinePaymentStatus === REFUNDED_FAILED) {
    return {
      title: loc.t('delete_online_appointment_refund_modal_title'),
      description: loc.t('delete_online_appointment_refund_total_modal_descr'),
      confirmText: loc.t('delete_online_appointment_refund_modal_cta_delete'),
      cancelText: loc.t('delete_online_appointment_refund_modal_cta_keep'),
    };
  }
  // Null and the other payment states end here, without a description.
  return {
    title: loc.t('delete_event_message'),
    confirmText: loc.t('cancel_appointment'),
    cancelText: loc.t('close'),
  };
}

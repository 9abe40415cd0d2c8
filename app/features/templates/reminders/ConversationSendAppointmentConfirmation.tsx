/*
 * Previews and sends the request to confirm one visit. `useQuickReminder` supplies the text and
 * the sending, and a query for the visit puts its service and time on the card.
 */
import { APPOINTMENT_HOUR, format } from '@/core/dates';
import type { QuickReminder } from '@/navigation/screens/messages';
import { useQuery } from '@/store';
import { GET_PATIENT_APPOINTMENT_DETAILS_NOUTM } from '@/store/patients/visitQueries';

import { MessagesPreview } from '../preview/MessagesPreview';
import { BaseSendQuickReminder } from './BaseSendQuickReminder';
import { useQuickReminder } from './useQuickReminder';

/** Asks the patient to confirm that they are coming to a visit. */
export function ConversationSendAppointmentConfirmation({
  patientId,
  futureEventId,
}: QuickReminder) {
  const { previewText, isSending, send, edit } = useQuickReminder('CONFIRM_ATTENDANCE', patientId);
  // A missing id becomes 0, which skips the query below; the card then keeps its standard title
  // and subtitle.
  const bookingId = futureEventId ?? 0;
  const visit = useQuery(GET_PATIENT_APPOINTMENT_DETAILS_NOUTM, {
    variables: { id: patientId, eventId: bookingId },
    skip: !bookingId,
  }).data?.getPatientAppointmentDetails;

  // Until the visit has loaded, the empty subtitle makes the card use its standard line. The
  // reminder is addressed by the visit, not by the patient.
  return (
    <BaseSendQuickReminder isSending={isSending} onSend={() => send({ bookingId })} onEdit={edit}>
      <MessagesPreview
        isReal
        type="CONFIRM_ATTENDANCE"
        text={previewText}
        title={visit?.serviceName}
        subtitle={visit?.startDateTime ? format(visit.startDateTime, APPOINTMENT_HOUR) : ''}
      />
    </BaseSendQuickReminder>
  );
}

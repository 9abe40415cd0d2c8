/*
 * Lists the possible marks of a visit with a flag for each; `AppointmentIcons` drops those that do
 * not hold and draws the rest in this order.
 */
import { APPOINTMENT_STATUS, CHANNEL_MAPPING_KEYS } from '@/core/appointmentStatus';
import { EventFrom } from '@/core/utils/eventFrom';
import { QvIcons } from '@/design-system/QvIcons';

import type { AppointmentMarks } from '../requests/types';

interface Marked {
  appointment: AppointmentMarks;
  isVirtual?: boolean | null;
}

/** What a visit's icons tell, in the order in which they stand. */
export function getAppointmentIcons({ appointment, isVirtual }: Marked) {
  const { communicationChannel: channel, status, isPatientFirstTime } = appointment;
  const { phone, chat } = CHANNEL_MAPPING_KEYS;
  const { WAITING_FOR_CONFIRMATION, CONFIRMED_BY_PATIENT, CONFIRMED_BY_ADMIN } = APPOINTMENT_STATUS;
  // A virtual visit gets one of the three channel icons, and video stands for a channel that is
  // absent or neither phone nor chat. For a first-time patient who booked online, the new-patient
  // icon takes the place of the online-booking one.
  const icons = [
    [QvIcons.ContentReceipt, appointment.hasVoucher],
    [QvIcons.ContentBubbleChat, appointment.comments],
    [QvIcons.ActionPhone, isVirtual && channel === phone],
    [QvIcons.MediaVideoConsultation, isVirtual && channel !== phone && channel !== chat],
    [QvIcons.ContentBubbleQAndA, isVirtual && channel === chat],
    [QvIcons.SymbolsSaasNewPatient, isPatientFirstTime],
    [QvIcons.LogosKelvora, EventFrom.isBookingOnline(appointment) && !isPatientFirstTime],
    [QvIcons.ActionInfo, appointment.integrated?.hasError],
    [QvIcons.ActionCheck, status === WAITING_FOR_CONFIRMATION],
    [QvIcons.ActionDoubleCheck, status === CONFIRMED_BY_PATIENT || status === CONFIRMED_BY_ADMIN],
    [QvIcons.HumanUser, appointment.isPatientFirstAdminBooking],
    [QvIcons.ActionCalendarWithCheck, appointment.followUpDateWithSameDoctor],
  ] as const;
  // The conditions may be texts or missing values, so they are reduced to true or false here: an
  // empty comment hides its icon.
  return icons.map(([name, condition]) => ({ name, isVisible: Boolean(condition) }));
}

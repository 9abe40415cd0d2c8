import { countMinutes } from '@/core/dates';
import { loc, type TranslationKey } from '@/core/localisation';
import type { Appointment } from '@/store/appointments/types';

const DAY = 24 * 60;

type Flags = Pick<
  Appointment,
  'notifyAdminBooking' | 'notifyPatient' | 'notifyPatientReview' | 'notifyAdvanceAppointment'
>;

interface Settings extends Flags, Pick<Appointment, 'createdAt' | 'start'> {
  isAdvanceAppointmentEnabled: boolean;
}

/** Which reminders are left depends on how long before the visit it was booked. */
function getReminders({ createdAt, start }: Settings): TranslationKey[] {
  if (!createdAt || !start) return [];
  const days = countMinutes(createdAt, start) / DAY;
  if (days >= 3) return ['notifications_by_appointment_appointment_details_48h_before'];
  return [
    ...(days >= 2
      ? (['notifications_by_appointment_appointment_details_24h_before'] as const)
      : []),
    ...(days >= 1 ? (['notifications_by_appointment_appointment_details_same_day'] as const) : []),
  ];
}

/** What the patient is sent for a visit, in the order in which it comes. */
export function getNotificationsList(settings: Settings): string[] {
  const keys: (TranslationKey | false | null)[] = [
    settings.notifyAdminBooking && 'notifications_by_appointment_appointment_details_admin_booking',
    ...(settings.notifyPatient ? getReminders(settings) : []),
    settings.isAdvanceAppointmentEnabled &&
      (settings.notifyAdvanceAppointment
        ? 'notifications_by_appointment_appointment_details_advance_appointment_for_patient'
        : 'notifications_by_appointment_appointment_details_no_advance_appointment_for_patient'),
    settings.notifyPatientReview &&
      'booking_flow_communications_opinion_request_checkbox_creation_mode',
  ];
  return keys.flatMap((key) => (key ? [loc.t(key)] : []));
}

/** Whether anything is sent at all, and the patient can be reached. */
export const getHasNotificationsEnabled = ({
  patient,
  notifyAdminBooking,
  notifyPatient,
  notifyPatientReview,
  notifyAdvanceAppointment,
}: Flags & Pick<Appointment, 'patient'>) =>
  Boolean(
    (patient?.phone || patient?.email) &&
      (notifyAdminBooking || notifyPatient || notifyPatientReview || notifyAdvanceAppointment),
  );

/*
 * Decides which messages a new visit may send, without touching the form or the screen.
 * getNearness and readVisit turn the start and the patient into plain facts, getBlocked combines
 * them, and getDefaults takes what is blocked out of the schedule's settings.
 */
import type { AppointmentFormValues } from '@/store/appointments/requestTypes';
import type { ScheduleForBooking } from '@/store/schedules/types';

/**
 * In milliseconds, as Date counts: 3,600,000.
 */
const HOUR = 60 * 60_000;

/** How near the start is: some messages need time to arrive. */
export function getNearness(start: Date | string) {
  // An unreadable start gives NaN, for which every comparison below is false, so it counts as far
  // ahead.
  const time = new Date(start).getTime();
  const isBefore = (hours: number) => time < Date.now() + hours * HOUR;
  // The limits are nested: a past start is also within 24 and 36 hours. A start exactly on a limit
  // is still outside it.
  return { isPast: isBefore(0), isWithin24: isBefore(24), isWithin36: isBefore(36) };
}

export type Nearness = ReturnType<typeof getNearness>;
type Visit = Pick<AppointmentFormValues, 'patient' | 'recurrentSettings'>;

export interface Switches {
  notifyAdminBooking: boolean;
  notifyPatient: boolean;
  notifyAdvanceAppointment: boolean;
  notifyPatientReview: boolean;
  suggestNextBookingOnline: boolean;
}

export function readVisit({ patient, recurrentSettings }: Visit) {
  // No patient, or a record without the field, counts as a refusal: consent must be there to be
  // used.
  const refusesSms = !(patient && 'sendSms' in patient && patient.sendSms);
  const refusesEmail = !(patient && 'sendEmail' in patient && patient.sendEmail);
  return {
    hasPhone: Boolean(patient?.phone),
    hasContact: Boolean(patient?.phone || patient?.email),
    refusesSms,
    refusesAll: refusesSms && refusesEmail,
    isRecurrent: Boolean(recurrentSettings?.recurrentType),
  };
}

/** What can't reach the patient, or not in time. */
export function getBlocked(
  { isPast, isWithin24, isWithin36 }: Nearness,
  { hasPhone, hasContact, refusesSms, refusesAll, isRecurrent }: ReturnType<typeof readVisit>,
): Switches {
  // A phone or an email isn't enough if the patient refuses both ways of sending.
  const isUnreachable = !hasContact || refusesAll;
  // The reminder needs 36 hours and the earlier appointment 24, the others just a start that isn't
  // past. The earlier appointment goes by SMS consent and a phone, so an email doesn't help it.
  return {
    notifyAdminBooking: isPast || isUnreachable,
    notifyPatient: isWithin36 || isUnreachable,
    notifyAdvanceAppointment: isWithin24 || !hasPhone || refusesSms || isRecurrent,
    notifyPatientReview: isPast || isUnreachable,
    suggestNextBookingOnline: isPast || isUnreachable,
  };
}

/** As the schedule is set, without what is blocked. */
export function getDefaults(schedule: ScheduleForBooking | undefined, blocked: Switches): Switches {
  // Maps the schedule's names to the form's, which differ for some. Without a schedule all are
  // undefined, and so end up off.
  const usual = {
    notifyAdminBooking: schedule?.notifyPatientsAdminBookings,
    notifyPatient: schedule?.notifyPatients,
    notifyAdvanceAppointment: schedule?.notifyAdvanceAppointment,
    notifyPatientReview: schedule?.notifyPatientsReview,
    suggestNextBookingOnline: schedule?.suggestNextBookingOnline,
  };
  const entries = Object.entries(usual) as [keyof Switches, boolean | null | undefined][];
  return Object.fromEntries(
    entries.map(([name, isOn]) => [name, isOn === true && !blocked[name]]),
  ) as unknown as Switches;
}

/*
 * Turns a stored patient into what the API answers: a short summary, a row for lists, and the full
 * record, which builds on the row. The dates and counts in them aren't stored but worked out from
 * appointments and files at each call. Visits count only if their schedule belongs to a doctor for
 * whom the account may act, so two accounts can get different dates for one patient.
 */
import { nowIn } from '../data/time';
import type { Appointment, Data, Patient } from '../data/types';
import type { Call } from '../http/call';
import { CANCELLED } from './events';

export const fullName = ({ firstName, lastName }: { firstName: string; lastName: string }) =>
  `${firstName} ${lastName}`.trim();

type Reader = Pick<Call, 'data' | 'account'>;

/** The patient's visits with the doctors for whom the account may act, in order. */
export const visitsOf = ({ data, account }: Reader, patientId: number): Appointment[] =>
  Object.values(data.appointments)
    .filter((visit) => visit.patientId === patientId)
    .filter(({ scheduleId }) =>
      account.doctorIds.includes(data.schedules[scheduleId]?.doctorId ?? 0),
    )
    .sort((a, b) => (a.start < b.start ? -1 : 1));

/**
 * `hasInsurance` decides: a patient marked as uninsured has none here, even if an insurance id is
 * still stored.
 */
function insuranceOf(data: Data, patient: Patient) {
  const insurance = data.insurances[patient.insuranceId ?? 0];
  return patient.hasInsurance && insurance ? insurance : null;
}

/** The patient as appointments and reminders carry it. */
export const patientSummary = (data: Data, patient: Patient) => ({
  id: patient.id,
  insurance: insuranceOf(data, patient),
  deleted: false,
  firstName: patient.firstName,
  lastName: patient.lastName,
  phone: patient.phone,
  isDataPrivacyAccepted: patient.isDataPrivacyAccepted,
  private: !patient.hasInsurance,
  email: patient.email,
  dateOfBirth: patient.dateOfBirth,
});

function bookings(reader: Reader, patient: Patient) {
  const now = nowIn(reader.data);
  const visits = visitsOf(reader, patient.id).filter(({ status }) => !CANCELLED.includes(status));
  // The visits are in order of start, so the first one after now is the next and the last one up
  // to now is the latest. At 08:00, with visits at 07:30, 08:00 and 09:00, the last is 08:00 and
  // the next 09:00.
  const next = visits.find(({ start }) => start > now);
  const last = visits.filter(({ start }) => start <= now).at(-1);
  return {
    nextAppointmentDate: next?.start ?? null,
    nextAppointmentId: next?.id ?? null,
    lastAppointmentDate: last?.start ?? null,
    lastAppointmentId: last?.id ?? null,
  };
}

export const patientRow = (reader: Reader, patient: Patient) => ({
  id: patient.id,
  email: patient.email,
  fullName: fullName(patient),
  firstName: patient.firstName,
  lastName: patient.lastName,
  insuranceId: patient.insuranceId,
  insuranceName: insuranceOf(reader.data, patient)?.name ?? '',
  blocked: patient.blocked,
  ...bookings(reader, patient),
  phone: patient.phone,
  professional: reader.data.doctors[patient.ownerId]?.name ?? '',
  patientStatus: patient.patientStatus,
});

/** What a patient's record has in place of an insurance. */
const NO_INSURANCE = -1;

/**
 * The keys of this record are also the fields that an update of a patient accepts, so removing one
 * here makes requests that send it fail.
 */
export function patientRecord(reader: Reader, patient: Patient) {
  const { data } = reader;
  const { canReplyToChat: _, isCallCenter: __, ...own } = patient;
  // The order matters: the row repeats `insuranceId` as stored, and the line after it must come
  // later to put -1 in place of null. A form that sends -1 back is read as null again.
  return {
    ...own,
    ...patientRow(reader, patient),
    insuranceId: patient.insuranceId ?? NO_INSURANCE,
    insurances: insuranceOf(data, patient),
    blockedByUser: null,
    filesCount: Object.values(data.files).filter((file) => file.patientId === patient.id).length,
    isFromMedicalCenter: !data.doctors[patient.ownerId],
    startDateTime: visitsOf(reader, patient.id)[0]?.start ?? null,
  };
}

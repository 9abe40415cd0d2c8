import { nowIn } from '../data/time';
import type { Appointment, Data, Patient } from '../data/types';
import { CANCELLED } from './events';

export const fullName = ({ firstName, lastName }: { firstName: string; lastName: string }) =>
  `${firstName} ${lastName}`.trim();

export const visitsOf = (data: Data, patientId: number): Appointment[] =>
  Object.values(data.appointments)
    .filter((visit) => visit.patientId === patientId)
    .sort((a, b) => (a.start < b.start ? -1 : 1));

export function insuranceOf(data: Data, patient: Patient) {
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

function bookings(data: Data, patient: Patient) {
  const now = nowIn(data);
  const visits = visitsOf(data, patient.id).filter(({ status }) => !CANCELLED.includes(status));
  const next = visits.find(({ start }) => start > now);
  const last = visits.filter(({ start }) => start <= now).at(-1);
  return {
    nextAppointmentDate: next?.start ?? null,
    nextAppointmentId: next?.id ?? null,
    lastAppointmentDate: last?.start ?? null,
    lastAppointmentId: last?.id ?? null,
  };
}

export const patientRow = (data: Data, patient: Patient) => ({
  id: patient.id,
  email: patient.email,
  fullName: fullName(patient),
  firstName: patient.firstName,
  lastName: patient.lastName,
  insuranceId: patient.insuranceId,
  insuranceName: insuranceOf(data, patient)?.name ?? '',
  blocked: patient.blocked,
  ...bookings(data, patient),
  phone: patient.phone,
  professional: data.doctors[patient.ownerId]?.name ?? '',
  patientStatus: patient.patientStatus,
});

export function patientRecord(data: Data, patient: Patient) {
  const { canReplyToChat: _, isCallCenter: __, ...own } = patient;
  return {
    ...own,
    ...patientRow(data, patient),
    insurances: insuranceOf(data, patient),
    blockedByUser: null,
    filesCount: Object.values(data.files).filter((file) => file.patientId === patient.id).length,
    isFromMedicalCenter: !data.doctors[patient.ownerId],
    startDateTime: visitsOf(data, patient.id)[0]?.start ?? null,
  };
}

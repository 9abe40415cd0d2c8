import type { Patient } from '../data/types';
import type { Call } from '../http/call';
import { find } from '../http/checks';
import { notAllowed, notFound } from '../http/refusal';
import { hostOf } from './profile';

/** Without headers, as the chat service asks, it isn't known for which of the doctors. */
type Reader = Pick<Call, 'data' | 'account'> & Partial<Pick<Call, 'headers'>>;

/** One's own patients, those of the doctors one works for now, and whoever visits these. */
function patientTest({ data, account, headers }: Reader) {
  const host = headers && hostOf({ data, account, headers });
  const doctors = host ? [host.id] : account.doctorIds;
  const owners = [account.id, ...doctors];
  const schedules = new Set(
    Object.values(data.schedules)
      .filter(({ doctorId }) => doctors.includes(doctorId))
      .map(({ id }) => id),
  );
  const visitors = new Set(
    Object.values(data.appointments)
      .filter(({ scheduleId }) => schedules.has(scheduleId))
      .map(({ patientId }) => patientId),
  );
  return ({ id, ownerId }: Patient) => owners.includes(ownerId) || visitors.has(id);
}

/** Deleted patients stay in the data, since their visits still name them. */
export function patientFor(reader: Reader, id: unknown): Patient {
  const patient = find(reader.data.patients, id, 'Patient');
  if (patient.deleted) throw notFound('Patient');
  if (!patientTest(reader)(patient)) throw notAllowed();
  return patient;
}

export const patientsFor = (reader: Reader) =>
  Object.values(reader.data.patients)
    .filter(({ deleted }) => !deleted)
    .filter(patientTest(reader));

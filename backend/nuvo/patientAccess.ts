import type { Patient } from '../data/types';
import type { Call } from '../http/call';
import { find } from '../http/checks';
import { notAllowed, notFound } from '../http/refusal';

type Reader = Pick<Call, 'data' | 'account'>;

/** One's own patients, those of the doctors one works for, and whoever visits these. */
function patientTest({ data, account }: Reader) {
  const owners = [account.id, ...account.doctorIds];
  const schedules = new Set(
    Object.values(data.schedules)
      .filter(({ doctorId }) => account.doctorIds.includes(doctorId))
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

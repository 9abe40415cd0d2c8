import { newPatient } from '../data/newPatient';
import type { Patient } from '../data/types';
import { dateTime, type Fields, flag, integer } from '../http/checks';

const codes = [
  'gender',
  'documentType',
  'insuranceId',
  'provinceId',
  'maritalStatus',
  'education',
  'patientStatus',
];
/** Changed by requests of their own. */
const fixed = ['deleted', 'canReplyToChat', 'isCallCenter'];

/** What a form sends, in the types of the data; forms hold codes as texts. */
export function readPatientForm(given: Fields): Partial<Patient> {
  const known = Object.keys(given).filter((key) => key in newPatient && !fixed.includes(key));
  const read = (key: string, value: unknown) => {
    if (value === undefined) return undefined;
    if (key === 'dateOfBirth') return value ? dateTime(value, key) : null;
    if (codes.includes(key)) {
      return value === null || value === '' || Number(value) < 0 ? null : integer(value, key);
    }
    const usual = newPatient[key as keyof typeof newPatient];
    if (typeof usual === 'boolean') return flag(value ?? usual, key);
    return typeof usual === 'string' ? String(value ?? '') : value;
  };
  const entries = known.map((key) => [key, read(key, given[key])]);
  const changed: Partial<Patient> = Object.fromEntries(
    entries.filter(([, value]) => value !== undefined),
  );
  if ('insuranceId' in changed && !('hasInsurance' in given)) {
    changed.hasInsurance = changed.insuranceId !== null;
  }
  return changed;
}

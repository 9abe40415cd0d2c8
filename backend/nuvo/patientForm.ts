import { newPatient } from '../data/newPatient';
import type { Patient } from '../data/types';
import { dateTime, type Fields, flag, integer } from '../http/checks';
import { badRequest } from '../http/refusal';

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
/** How a form was opened. */
const origin = ['createdFrom', 'placeId', 'scheduleId'];

/** Else a field that the data lacks would seem to be saved. */
export function refuseUnknown(given: Fields, record: object = newPatient) {
  const unknown = Object.keys(given).filter((key) => !(key in record) && !origin.includes(key));
  if (unknown.length) throw badRequest(`The data has no field for ${unknown.join(', ')}`);
}

function readField(key: string, value: unknown) {
  if (key === 'dateOfBirth') return value ? dateTime(value, key) : null;
  if (codes.includes(key)) {
    return value === null || value === '' || Number(value) < 0 ? null : integer(value, key);
  }
  const usual = newPatient[key as keyof typeof newPatient];
  if (typeof usual === 'boolean') return flag(value ?? usual, key);
  return typeof usual === 'string' ? String(value ?? '') : value;
}

const TAX_NUMBER = 2;

/** The message is the text key that the app shows under the field. */
export function checkDocument({
  documentType,
  document,
}: Pick<Patient, 'documentType' | 'document'>) {
  if (documentType === TAX_NUMBER && document && !/^[a-z\d]{8,18}$/i.test(document)) {
    throw badRequest('invalid-fiscal-number');
  }
}

/** What a form sends, in the types of the data; forms hold codes as texts. */
export function readPatientForm(given: Fields): Partial<Patient> {
  const known = Object.entries(given).filter(
    ([key, value]) => value !== undefined && key in newPatient && !fixed.includes(key),
  );
  const changed: Partial<Patient> = Object.fromEntries(
    known.map(([key, value]) => [key, readField(key, value)]),
  );
  if ('insuranceId' in changed && !('hasInsurance' in given)) {
    changed.hasInsurance = changed.insuranceId !== null;
  }
  return changed;
}

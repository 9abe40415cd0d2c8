import { countYears } from '@/core/dates';
import { loc, type TranslationKey } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import type { Patient } from '@/store/patients/types';

import { getDocumentTypes } from '../data/options';

const genders: Record<number, TranslationKey> = { 0: 'female', 1: 'male' };

function describeAge({ dateOfBirth, gender }: Pick<Patient, 'dateOfBirth' | 'gender'>) {
  if (!dateOfBirth) return '';
  const key = genders[gender ?? -1];
  const age = loc.t('age_anos', { age: countYears(dateOfBirth) });
  return key ? `${loc.t(key)}, ${age}` : age;
}

function describeDocument({ document, documentType }: Pick<Patient, 'document' | 'documentType'>) {
  if (!document) return '';
  const types = getDocumentTypes(getLocalCountry().culture);
  const type = types.find(({ value }) => value === documentType);
  return type ? `${loc.t(type.label)}: ${document}` : document;
}

/** About what a phone's line holds. */
const LINE_LENGTH = 30;

/** A part that fits into a line isn't broken over two. */
const keepTogether = (part: string) =>
  part.length > LINE_LENGTH ? part : part.replaceAll(' ', '\u00a0');

type Described = Pick<Patient, 'dateOfBirth' | 'gender' | 'document' | 'documentType'>;

/** As "Female, 34 years old · Passport: X1234567". */
export const getPatientSummary = (patient: Described) =>
  [describeAge(patient), describeDocument(patient)].filter(Boolean).map(keepTogether).join(' · ');

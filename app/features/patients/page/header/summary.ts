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
  const types = getDocumentTypes(getLocalCountry().culture);
  const type = types.find(({ value }) => value === documentType);
  return document && type ? `${loc.t(type.label)}: ${document}` : document;
}

type Described = Pick<Patient, 'dateOfBirth' | 'gender' | 'document' | 'documentType'>;

/** As "Female, 34 years old · Passport: X1234567". */
export const getPatientSummary = (patient: Described) =>
  [describeAge(patient), describeDocument(patient)].filter(Boolean).join(' · ');

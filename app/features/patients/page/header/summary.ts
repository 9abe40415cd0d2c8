/*
 * Puts a patient's age, gender and document into a short text for the header, leaving out whatever
 * isn't known.
 */
import { countYears } from '@/core/dates';
import { loc, type TranslationKey } from '@/core/localisation';
import { getLocalCountry } from '@/core/markets';
import type { Patient } from '@/store/patients/types';

import { getDocumentTypes } from '../data/options';

const genders: Record<number, TranslationKey> = { 0: 'female', 1: 'male' };

function describeAge({ dateOfBirth, gender }: Pick<Patient, 'dateOfBirth' | 'gender'>) {
  if (!dateOfBirth) return '';
  // A plain check for truth would lose the 0. A missing gender becomes -1, which has no entry, so
  // the age stands alone.
  const key = genders[gender ?? -1];
  const age = loc.t('age_anos', { age: countYears(dateOfBirth) });
  return key ? `${loc.t(key)}, ${age}` : age;
}

function describeDocument({ document, documentType }: Pick<Patient, 'document' | 'documentType'>) {
  if (!document) return '';
  const types = getDocumentTypes(getLocalCountry().culture);
  const type = types.find(({ value }) => value === documentType);
  // A document of unknown type is shown without a label.
  return type ? `${loc.t(type.label)}: ${document}` : document;
}

/** About what the header's line holds. */
const LINE_LENGTH = 30;

type Described = Pick<Patient, 'dateOfBirth' | 'gender' | 'document' | 'documentType'>;

/** As "34 years old · X1234567"; what is longer has a line for each part, so that no dot ends one. */
export function getPatientSummary(patient: Described) {
  const parts = [describeAge(patient), describeDocument(patient)].filter(Boolean);
  const line = parts.join(' · ');
  // The separator counts too: 30 characters stay on one line, 31 are split.
  return line.length > LINE_LENGTH ? parts.join('\n') : line;
}

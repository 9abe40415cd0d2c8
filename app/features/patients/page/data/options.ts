/*
 * Holds the fixed choices for a patient's radio and select fields, each pairing a stored value
 * with a translation key. Most lists get their values from the position of the label through
 * number, while patient types and documents spell theirs out. Only the documents depend on the
 * market, through getDocumentTypes.
 */
import type { TranslationKey } from '@/core/localisation';

export interface Option {
  /** As the patient's record holds it. */
  value: number | boolean;
  label: TranslationKey;
}

/**
 * The position is the stored value: two labels give 0 and 1. Add new labels at the end, since one
 * put in between would change the meaning of records already stored.
 */
const number = (...labels: TranslationKey[]): Option[] =>
  labels.map((label, value) => ({ value, label }));

const NOTHING_CHOSEN = 'create_appointment_modal_online_consultation_alert_select_channels_cta';

export const patientTypes: Option[] = [
  { value: false, label: 'pms_type_patient_private' },
  { value: true, label: 'pms_type_patient_insured' },
];

export const genders = number(
  'pms_patient_form_field_gender_selector_female',
  'pms_patient_form_field_gender_selector_male',
  'pms_patient_form_field_gender_selector_other',
);

export const patientStatuses = number(
  'pms_radio_button_active_patient',
  'pms_dead',
  'pms_radio_button_no_active_patient',
);

export const maritalStatuses = number(
  NOTHING_CHOSEN,
  'pms_marital_status_single',
  'pms_marital_status_married',
  'pms_marital_status_separated',
  'pms_marital_status_divorced',
  'pms_marital_status_widower',
  'pms_marital_status_stable',
);

/**
 * Nothing chosen is 0, while having no education is 1, an answer of its own. The order follows the
 * stored numbers and not the level: incomplete secondary is 6, after university at 5.
 */
export const educationLevels = number(
  NOTHING_CHOSEN,
  'pms_education_level_none',
  'pms_education_level_elementary',
  'pms_education_level_elementary_incomplete',
  'pms_education_level_secondary',
  'pms_education_level_university',
  'pms_education_level_secondary_incomplete',
  'pms_education_level_postgrado',
  'pms_education_level_master',
  'pms_education_level_doctorate',
);

const idCard: Option = { value: 1, label: 'dni' };
const taxNumber: Option = { value: 2, label: 'nif_cif' };
/**
 * A real document with the value 0, so a check for a falsy value would lose it.
 */
const passport: Option = { value: 0, label: 'passport' };
/**
 * Shares 2 with taxNumber, so one list must never hold both; the label can be found only when the
 * culture is known.
 */
const parentsIdCard: Option = { value: 2, label: 'parent_pesel' };

/**
 * Only markets that differ from the usual list are named. For es-ES there is no entry, so
 * getDocumentTypes falls back to the values 1, 2 and 0, in that order.
 */
const documentTypes: Record<string, Option[]> = {
  'es-CL': [idCard, passport],
  'pl-PL': [idCard, passport, parentsIdCard],
};

/** The same number can mean another document in another market. */
export const getDocumentTypes = (culture: string): Option[] =>
  documentTypes[culture] ?? [idCard, taxNumber, passport];

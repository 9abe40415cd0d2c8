/*
 * Describes the fields of a patient's data per section: the control that edits each, its label and
 * the conditions under which it appears. The four lists are gathered in sections, and
 * listShownFields filters one of them by the values beside a field, the market's culture and a
 * feature toggle. The order in a list is the order that the filter keeps. Forms are built from the
 * whole list, so a hidden field still has a value in the form.
 */
import type { TranslationKey } from '@/core/localisation';
import { FB_REMOTE_CONFIG_REGISTRY, isFeatureToggleActive } from '@/core/remoteConfig';
import type { PatientSection } from '@/navigation/screens/patients';
import type { Patient } from '@/store/patients/types';

import {
  educationLevels,
  genders,
  getDocumentTypes,
  maritalStatuses,
  type Option,
  patientStatuses,
  patientTypes,
} from './options';

/**
 * The type decides which further properties a field must carry: a radio works out its options from
 * the culture, a select has a fixed list, and a record names the source that useRecordOptions
 * reads.
 */
type Control =
  | { type: 'text' | 'textarea' | 'date' | 'phone' | 'email' | 'checkbox' }
  /** One of a few, all in view. */
  | { type: 'radio'; getOptions: (culture: string) => Option[] }
  /** One of many. */
  | { type: 'select'; options: Option[] /** Its 0 says that none was chosen. */; hasNothing?: true }
  /** One of the records that the server lists. */
  | { type: 'record'; source: 'insurances' | 'provinces' };

/**
 * useSectionForm checks faults in shown and hidden fields alike, so a required field with a
 * condition could hold up a save while nobody sees it. Its form holds one section's values, so the
 * field named in beside has to be in the same section, as hasInsurance is for insuranceId.
 */
export type DataField = Control & {
  /** In the patient's record. */
  id: keyof Patient;
  label: TranslationKey;
  isRequired?: boolean;
  /** Shown only beside this value of another field. */
  beside?: [field: keyof Patient, value: number | boolean];
  /** The only markets that have it. */
  cultures?: string[];
  /**
   * A function, so that the toggle is read each time the fields are listed and not once when the
   * module loads.
   */
  isOn?: () => boolean;
};

const text = (id: keyof Patient, label: TranslationKey): DataField => ({ type: 'text', id, label });

const general: DataField[] = [
  { type: 'textarea', id: 'observations', label: 'observaciones' },
  text('referenceId', 'pms_id'),
  { ...text('firstName', 'nombre'), isRequired: true },
  text('lastName', 'apellidos'),
  { type: 'date', id: 'dateOfBirth', label: 'fecha_de_nacimiento' },
  {
    type: 'radio',
    id: 'hasInsurance',
    label: 'chat_for_doctors_v2_inside_titles_patient_type',
    getOptions: () => patientTypes,
  },
  {
    type: 'record',
    id: 'insuranceId',
    label: 'insurance',
    source: 'insurances',
    beside: ['hasInsurance', true],
  },
  {
    ...text('insuranceCardNumber', 'ehr_secretary_card_number'),
    beside: ['hasInsurance', true],
  },
  {
    type: 'radio',
    id: 'documentType',
    label: 'pms_type_of_id_number',
    getOptions: getDocumentTypes,
  },
  text('document', 'pms_id_number'),
  { type: 'select', id: 'gender', label: 'gender', options: genders },
  { ...text('hesCode', 'pms_covid_code_tr'), cultures: ['tr-TR'] },
  { type: 'checkbox', id: 'isDataPrivacyAccepted', label: 'clinicas_lopd' },
  {
    type: 'checkbox',
    id: 'subscribedCampaigns',
    label: 'checkbox_content_marketing_communications',
    // The toggle stands in place of a market condition here: with it off, the checkbox is left out
    // in every culture.
    isOn: () => isFeatureToggleActive(FB_REMOTE_CONFIG_REGISTRY.showGDPRconsent),
  },
];

const contact: DataField[] = [
  { type: 'phone', id: 'phone', label: 'telefono' },
  { type: 'phone', id: 'alternatePhone', label: 'patient_phone_second_number_title' },
  {
    type: 'checkbox',
    id: 'notifyAlternatePhone',
    label: 'patient_phone_second_number_checkbox_notify',
  },
  { type: 'email', id: 'email', label: 'correo_electronico' },
  text('bornInCity', 'pms_born_city_state'),
  text('bornInState', 'pms_dropdown_state'),
];

const address: DataField[] = [
  text('street', 'street'),
  text('streetNumber', 'pms_street_number'),
  text('postalCode', 'codigo_postal'),
  text('neighborhood', 'pms_neigbourhood'),
  text('city', 'ciudad'),
  text('state', 'pms_dropdown_state'),
  {
    type: 'record',
    id: 'provinceId',
    label: 'province_generic',
    source: 'provinces',
    cultures: ['it-IT', 'es-ES'],
  },
  text('country', 'mobile_login_main_screen_country'),
];

/**
 * Marital status and education mark their 0 as nothing chosen, so toText turns a stored 0 into ''.
 * Without the mark it would become '0', as it does for gender, where 0 is a real choice.
 */
const complementary: DataField[] = [
  text('nationality', 'pms_dropdown_nacionality'),
  text('religion', 'pms_religion'),
  {
    type: 'select',
    id: 'maritalStatus',
    label: 'pms_marital_status',
    options: maritalStatuses,
    hasNothing: true,
  },
  {
    type: 'select',
    id: 'education',
    label: 'pms_dropdown_education',
    options: educationLevels,
    hasNothing: true,
  },
  text('profession', 'pms_profession'),
  {
    type: 'radio',
    id: 'patientStatus',
    label: 'pms_patient_status',
    // The options count from 0, which makes 1 the status labelled pms_dead; the cause of death
    // below is tied to that number.
    getOptions: () => patientStatuses,
  },
  { ...text('causeOfDeath', 'pms_cause_death'), beside: ['patientStatus', 1] },
  { ...text('nationalHealthcareCardNumber', 'pms_national_health_card'), cultures: ['pt-BR'] },
];

/** What is known of a patient, in the order in which it is shown. */
export const sections: Record<PatientSection, { title: TranslationKey; fields: DataField[] }> = {
  general: { title: 'pms_tab_patients_overview', fields: general },
  contact: { title: 'pms_contact_data', fields: contact },
  address: { title: 'address_generic', fields: address },
  complementary: { title: 'pms_complementary_data', fields: complementary },
};

/**
 * The values are unknown because both a record and a half-edited form fit here. That is why
 * listShownFields compares them as strings: true and 'true' both match a condition of true, while
 * '' and a missing value don't.
 */
export type DataValues = Partial<Record<keyof Patient, unknown>>;

/** The section's fields that the market has and that make sense beside the other values. */
export const listShownFields = (section: PatientSection, values: DataValues, culture: string) =>
  sections[section].fields.filter(
    ({ beside, cultures, isOn }) =>
      (!beside || String(values[beside[0]]) === String(beside[1])) &&
      (!cultures || cultures.includes(culture)) &&
      (!isOn || isOn()),
  );

import { format, parse, TIMEZONE_SAFE_ISO_FORMAT } from '@/core/dates';
import type { Place } from '@/store/facility/queries';
import type { Patient, PatientChange } from '@/store/patients/types';

/** What the form holds; selects hold the chosen code as a text. */
export interface PatientValues {
  firstName: string;
  lastName: string;
  phone: string;
  email: string;
  placeId: string | null;
  insuranceId: string | null;
  insuranceCardNumber: string;
  documentType: string;
  document: string;
  gender: string;
  dateOfBirth: Date | null;
  street: string;
  postalCode: string;
  city: string;
  observations: string;
  isDataPrivacyAccepted: boolean;
  /** Undefined until the question has an answer. */
  subscribedCampaigns?: boolean | null;
}

export const PATIENT_CREATED_FROM = { ADMIN_BOOKING: 0, MANUAL_IMPORT: 1 } as const;

const toText = (value?: string | number | null) => String(value ?? '');

export const readValues = (patient: Partial<Patient> = {}): PatientValues => ({
  firstName: toText(patient.firstName),
  lastName: toText(patient.lastName),
  phone: toText(patient.phone),
  email: toText(patient.email),
  placeId: null,
  insuranceId: toText(patient.insuranceId) || null,
  insuranceCardNumber: toText(patient.insuranceCardNumber),
  documentType: toText(patient.documentType),
  document: toText(patient.document),
  gender: toText(patient.gender),
  dateOfBirth: patient.dateOfBirth ? parse(patient.dateOfBirth) : null,
  street: toText(patient.street),
  postalCode: toText(patient.postalCode),
  city: toText(patient.city),
  observations: toText(patient.observations),
  isDataPrivacyAccepted: Boolean(patient.isDataPrivacyAccepted),
  subscribedCampaigns: patient.subscribedCampaigns,
});

const toBody = ({ dateOfBirth, ...values }: PatientValues) => ({
  ...values,
  // A list would sort a name with a blank before it among what isn't a letter.
  firstName: values.firstName.trim(),
  lastName: values.lastName.trim(),
  dateOfBirth: dateOfBirth && format(dateOfBirth, TIMEZONE_SAFE_ISO_FORMAT),
});

export const getNewPatient = toBody;

/** What the user has changed of a patient's record. */
export function getChanges(patient: Patient, values: PatientValues): PatientChange {
  const before: Record<string, unknown> = toBody(readValues(patient));
  const changed = Object.entries(toBody(values)).filter(([name, value]) => value !== before[name]);
  const insurance = changed.some(([name]) => name === 'insuranceId') && { hasInsurance: true };
  return { placeId: values.placeId, ...Object.fromEntries(changed), ...insurance };
}

export interface Need {
  /** The full form asks for an address. */
  isComplete: boolean;
  asksForConsent: boolean;
}

/** What can't be left out, in the form's order. */
export function listMissing(values: PatientValues, { isComplete, asksForConsent }: Need) {
  const missing: (keyof PatientValues | false)[] = [
    !values.firstName.trim() && 'firstName',
    !values.lastName.trim() && 'lastName',
    isComplete && !values.city && 'city',
    asksForConsent && values.subscribedCampaigns === undefined && 'subscribedCampaigns',
  ];
  return missing.filter((name) => name !== false);
}

/** Where a new patient belongs to: the chosen place, else the first one. */
export function getPlace(places: readonly Place[], placeId?: string | null): Place | undefined {
  return places.find(({ userOwnerId }) => String(userOwnerId) === String(placeId)) ?? places[0];
}

/** The schedule's facility where the place has it, else the place's first one. */
export function getFacilityId(place?: Place, scheduleFacilityId?: number) {
  const facilityIds = place?.facilityIds ?? [];
  return facilityIds.find((id) => id === scheduleFacilityId) ?? facilityIds[0];
}

/**
 * Plain record shapes, with no behaviour, for a patient and what hangs on one: notes, files,
 * pictures and check-in forms. Records point at each other by numeric id, as PatientFile and
 * CheckIn do with patientId, and the types can't promise that such an id exists. In Patient,
 * choices and dates that may be unset are null, while free texts are always strings, so an absent
 * one has to be an empty string.
 */
export interface Insurance {
  id: number;
  name: string;
}

/**
 * One shape serves allergies, medications and precedents, so an id has to be read together with
 * the list it came from.
 */
interface MedicalNote {
  id: number;
  description: string;
}

export interface Patient {
  id: number;
  /** The doctor or the medical centre whose patient it is. */
  ownerId: number;
  facilityId: number | null;
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  alternatePhone: string;
  notifyAlternatePhone: boolean;
  dateOfBirth: string | null;
  gender: number | null;
  hesCode: string;
  documentType: number | null;
  document: string;
  referenceId: string;
  hasInsurance: boolean;
  /**
   * Separate from hasInsurance: the type allows that flag to be true while this is null, so check
   * both.
   */
  insuranceId: number | null;
  insuranceCardNumber: string;
  nationalHealthcareCardNumber: string;
  street: string;
  streetNumber: string;
  postalCode: string;
  neighborhood: string;
  city: string;
  provinceId: number | null;
  state: string;
  country: string;
  bornInCity: string;
  bornInState: string;
  nationality: string;
  religion: string;
  maritalStatus: number | null;
  education: number | null;
  profession: string;
  observations: string;
  patientStatus: number;
  causeOfDeath: string;
  fiscalData: Record<string, unknown> | null;
  patientAllergies: MedicalNote[];
  patientMedications: MedicalNote[];
  patientPrecedents: MedicalNote[];
  patientOtherMedicalInfo: string;
  isDataPrivacyAccepted: boolean;
  subscribedCampaigns: boolean;
  sendEmail: boolean;
  sendSms: boolean;
  /** For online booking. */
  blocked: boolean;
  hasChatBlocked: boolean;
  canReplyToChat: boolean;
  isCallCenter: boolean;
  deleted: boolean;
}

export interface PatientFile {
  id: number;
  patientId: number;
  fileName: string;
  fileExtension: string;
  uploadedAt: string;
  userName: string;
  userId: number;
  /** Base64. */
  content: string;
}

export interface CheckIn {
  id: number;
  patientId: number;
  startDateTime: string;
  filledFields: CheckInField[];
}

export interface Picture {
  type: string;
  /** Base64. */
  content: string;
}

export interface CheckInField {
  /** The section of the form. */
  saasLocationId: number;
  fieldName: string;
  /** The field of the patient's record that it fills. */
  legacyField: string | null;
  fieldValue: string;
  /** What the chosen option is called. */
  fieldText: string | null;
}

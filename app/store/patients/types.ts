import type { Nullable } from '../nullable';

export interface PatientListPage<Row> {
  page: Row[] | null;
  pageNumber: number | null;
  pageSize: number | null;
  pagesAmount: number | null;
  total: number | null;
  firstPage: boolean | number | null;
  lastPage: boolean | number | null;
}

export type PatientListVariables = {
  pageNumber: number;
  pageSize: number;
  filter?: string;
  orderBy?: string;
  scheduleId?: number | string;
};

/** A patient as lists show one. They hold thousands: each field more counts. */
export interface PatientRow
  extends Nullable<{
    email: string;
    firstName: string;
    lastName: string;
    insuranceId: number;
    insuranceName: string;
    blocked: boolean;
    lastAppointmentDate: string;
    phone: string;
    /** 0 active, 1 deceased, 2 not active. */
    patientStatus: number;
  }> {
  id: number;
}

/** An allergy, a medication or an illness; only the first of a list is shown and edited. */
export interface MedicalEntry {
  description: string | null;
}

export type FiscalData = Nullable<{
  isLegalEntity: boolean;
  vatNumber: string;
  firstName: string;
  lastName: string;
  fiscalCode: string;
  pec: string;
  recipientCode: string;
}>;

export interface Patient
  extends Omit<PatientRow, 'lastAppointmentDate'>,
    Nullable<{
      fullName: string;
      nextAppointmentDate: string;
      nextAppointmentId: number;
      professional: unknown;
      insurances: unknown;
      blockedByUser: unknown;
      alternatePhone: string;
      notifyAlternatePhone: boolean;
      /** 0 passport, 1 identity card, 2 tax number. */
      documentType: number;
      city: string;
      referenceId: string;
      patientPrecedents: MedicalEntry[];
      patientMedications: MedicalEntry[];
      patientOtherMedicalInfo: unknown;
      patientAllergies: MedicalEntry[];
      dateOfBirth: string;
      document: string;
      facilityId: number;
      filesCount: number;
      fiscalData: FiscalData;
      /** 0 female, 1 male, 2 other. */
      gender: number;
      /** Turkey's code of the health ministry. */
      hesCode: string;
      insuranceCardNumber: string;
      subscribedCampaigns: boolean;
      isDataPrivacyAccepted: boolean;
      isFromMedicalCenter: boolean;
      postalCode: string;
      provinceId: number;
      startDateTime: string;
      observations: string;
      street: string;
      neighborhood: string;
      state: string;
      country: string;
      streetNumber: string;
      nationality: string;
      religion: string;
      maritalStatus: number;
      education: number;
      profession: string;
      causeOfDeath: string;
      nationalHealthcareCardNumber: string;
      hasInsurance: boolean;
      hasChatBlocked: boolean;
      sendEmail: boolean;
      sendSms: boolean;
      bornInCity: string;
      bornInState: string;
      ownerId: number;
    }> {}

/** The patient's fields that a form changes, and what goes with them. */
export type PatientChange = Partial<Omit<Patient, 'id'>> & Record<string, unknown>;

export interface MedicalInformation {
  patientAllergies: MedicalEntry;
  patientMedications: MedicalEntry;
  patientPrecedents: MedicalEntry;
}

export interface PatientFile
  extends Nullable<{
    fileName: string;
    fileExtension: string;
    uploadedAt: string;
    userName: string;
    userId: number;
    isModifiable: boolean;
    source: Nullable<{ id: number; name: string }>;
  }> {
  id: number;
}

export interface CheckInReport {
  id: number | null;
  patientId: number | null;
  startDateTime: string | null;
  filledFields: CheckInField[] | null;
}

export interface CheckInField {
  /** The section of the form. */
  saasLocationId: number | string;
  fieldName: string;
  /** What it fills in the patient's record. */
  legacyField?: string | null;
  fieldValue: string;
  /** What the chosen option is called. */
  fieldText?: string | null;
}

export interface SuggestedPatient
  extends Nullable<{
    appointments: number;
    blocked: boolean;
    email: string;
    firstName: string;
    lastName: string;
    insuranceId: number;
    phone: string;
    score: number;
  }> {
  id: number;
}

export type SuggestedPatientsVariables = {
  firstName?: string;
  lastName?: string;
  phone?: string;
  extraArgs?: { scheduleId?: number };
};

export type ImportedContact = Nullable<{
  firstName: string;
  lastName: string;
  phone: string;
  email: string;
}>;

export interface ContactsImport {
  patients: ImportedContact[];
  updateExistingPatients: true;
  /** Left out when the user wasn't asked. */
  subscribedCampaigns?: boolean;
  uniqueId: string;
  facilityId: number | null;
}

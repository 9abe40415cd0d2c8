export const SCREEN_KEY_PATIENTS_LIST = 'patientsScreen_list';
export const SCREEN_KEY_PATIENTS_SELECTION = 'patientsScreen_selection';
export const SCREEN_KEY_PATIENT_DETAILS = 'patientsScreen_detail';
export const SCREEN_KEY_PATIENT_CREATE = 'patientsScreen_create';
export const SCREEN_KEY_PATIENT_EDIT = 'patientsScreen_edit';
export const SCREEN_KEY_PATIENTS_SUGGESTED = 'patientsScreen_suggested';
export const SCREEN_KEY_PATIENT_DATA_EDIT_SECTION = 'PATIENT_DATA_EDIT_SECTION';
export const SCREEN_KEY_EDIT_MEDICAL_INFO = 'patientsScreen_editMedicalInfo';
export const SCREEN_KEY_IMPORT_CONTACTS = 'importContactsScreen';
export const SCREEN_KEY_GALLERY = 'gallery';
export const SCREEN_KEY_CHECKIN_REPORT = 'PatientCheckInReport';
export const SCREEN_KEY_PATIENT_ANSWERS = 'PatientAnswersKey';

/** Whom a picker hands back; a patient that was just created has no more than the id. */
export interface PickedPatient {
  id: number;
  lastAppointmentDate?: string | null;
  appointments?: number | null;
}

type OnPressPatient = (patient: PickedPatient) => void;

/** The form's values, ready to be sent. */
export interface PatientToCreate {
  firstName?: string | null;
  lastName?: string | null;
  phone?: string | null;
  placeId?: string | null;
  [field: string]: unknown;
}

interface PatientsList {
  onPressPatient?: OnPressPatient;
  isFromAppointmentForm?: boolean;
  scheduleId?: number;
  scheduleFacilityId?: number;
  importModalVisible?: boolean;
}

interface PatientForm {
  /** Without one a patient is created. */
  patientId?: number;
  isAppointmentForm?: boolean;
  scheduleId?: number;
  scheduleFacilityId?: number;
  showCreatePatientGuide?: boolean;
  onPressPatient?: OnPressPatient;
  /** What was typed before a save that has failed. */
  draft?: object;
}

export type PatientSection = 'general' | 'contact' | 'address' | 'complementary';

export interface PatientScreens {
  [SCREEN_KEY_PATIENTS_LIST]: PatientsList;
  [SCREEN_KEY_PATIENTS_SELECTION]: PatientsList;
  [SCREEN_KEY_PATIENT_DETAILS]: {
    patientId?: number;
    /** The visit that the user came from. */
    eventId?: number;
  };
  [SCREEN_KEY_PATIENT_CREATE]: PatientForm;
  [SCREEN_KEY_PATIENT_EDIT]: PatientForm;
  /** For whom the server knows people that look alike. */
  [SCREEN_KEY_PATIENTS_SUGGESTED]: {
    patientToCreate: PatientToCreate;
    isAppointmentForm?: boolean;
    scheduleId?: number;
    onPressPatient?: OnPressPatient;
  };
  [SCREEN_KEY_PATIENT_DATA_EDIT_SECTION]: {
    patientId: number;
    sectionId: PatientSection;
    /** What was changed there before, and couldn't be saved. */
    draft?: Record<string, unknown>;
  };
  [SCREEN_KEY_EDIT_MEDICAL_INFO]: {
    patientId: number;
    linkParam?: 'background' | 'medication';
    /** What was changed there before, and couldn't be saved. */
    draft?: Record<string, string>;
  };
  [SCREEN_KEY_IMPORT_CONTACTS]: {
    shouldShowDismissNotification?: boolean;
    showImportContactsSheet?: boolean;
  };
  [SCREEN_KEY_GALLERY]: { patientId: number; initialPage?: number };
  [SCREEN_KEY_CHECKIN_REPORT]: { checkinId?: number };
  [SCREEN_KEY_PATIENT_ANSWERS]: {
    patientAnswers: { questionId: number | string; questionTitle: string; answerInput: string }[];
    phone?: string;
  };
}

/**
 * Names the patient screens and types what each is opened with. Lists and forms can carry an
 * `onPressPatient` callback in their parameters, through which a `PickedPatient` goes back to
 * whoever opened them. The screens for an existing patient's data mostly demand a `patientId`,
 * whereas lists and forms can be opened with nothing.
 */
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
  /**
   * Absent or null, so a receiver can rely on `id` alone.
   */
  lastAppointmentDate?: string | null;
  appointments?: number | null;
}

type OnPressPatient = (patient: PickedPatient) => void;

interface PatientsList {
  /**
   * A function among the parameters: React Navigation warns of values that can't be serialised,
   * and such a callback wouldn't survive saving and restoring the navigation state.
   */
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
}

/**
 * A closed set: a section under another name fails to compile where the edit screen is opened.
 */
export type PatientSection = 'general' | 'contact' | 'address' | 'complementary';

export interface PatientScreens {
  [SCREEN_KEY_PATIENTS_LIST]: PatientsList;
  [SCREEN_KEY_PATIENTS_SELECTION]: PatientsList;
  [SCREEN_KEY_PATIENT_DETAILS]: {
    patientId?: number;
    /** The visit that the user came from. */
    eventId?: number;
  };
  /**
   * Creating, editing and the suggestions share one shape, so the parameters of one can be handed
   * on to the next unchanged.
   */
  [SCREEN_KEY_PATIENT_CREATE]: PatientForm;
  [SCREEN_KEY_PATIENT_EDIT]: PatientForm;
  /** For a new patient who looks like others: it goes on with what was typed into the form. */
  [SCREEN_KEY_PATIENTS_SUGGESTED]: PatientForm;
  [SCREEN_KEY_PATIENT_DATA_EDIT_SECTION]: {
    patientId: number;
    sectionId: PatientSection;
  };
  [SCREEN_KEY_EDIT_MEDICAL_INFO]: {
    patientId: number;
    linkParam?: 'background' | 'medication';
  };
  [SCREEN_KEY_IMPORT_CONTACTS]: {
    shouldShowDismissNotification?: boolean;
    showImportContactsSheet?: boolean;
  };
  [SCREEN_KEY_GALLERY]: { patientId: number; initialPage?: number };
  [SCREEN_KEY_CHECKIN_REPORT]: { checkinId?: number };
  [SCREEN_KEY_PATIENT_ANSWERS]: {
    /**
     * The answers themselves travel in the parameters, not an id to load them by; `questionId` may
     * be a number or a text.
     */
    patientAnswers: { questionId: number | string; questionTitle: string; answerInput: string }[];
    phone?: string;
  };
}

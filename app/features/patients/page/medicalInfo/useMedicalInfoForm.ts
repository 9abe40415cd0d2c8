/*
 * Connects the medical texts of a patient to a form whose input is remembered for that patient.
 * The form starts from the patient it was given, but sending asks for the newest one, merges the
 * edits into it and writes all texts back. After a successful save the screen closes.
 */
import { formAbout } from '@/components/saving/formMemory';
import { withOthers } from '@/components/saving/othersChange';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { loc, type TranslationKey } from '@/core/localisation';
import { SCREEN_KEY_EDIT_MEDICAL_INFO } from '@/navigation/screens/patients';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';
import { UPDATE_MEDICAL_INFO } from '@/store/patients/mutations';
import type { MedicalInformation, Patient } from '@/store/patients/types';
import { askForPatient } from '../../shared/askForPatient';
import { throwExplained } from '../../shared/PatientMissing';

type Texts = Record<keyof MedicalInformation, string>;

const medicalInfo = formAbout<Texts>('medicalInfo');
/**
 * `satisfies` demands a label for every text, and `names` below is drawn from these keys, so a new
 * field has to be added here.
 */
export const labels = {
  patientAllergies: 'ehr_doctor_allergies',
  patientPrecedents: 'ehr_doctor_medical_background',
  patientMedications: 'ehr_mobile_cta_add_medication',
} satisfies Record<keyof Texts, TranslationKey>;

const names = Object.keys(labels) as (keyof Texts)[];

const describe = (name: keyof Texts, text = '') => `${loc.t(labels[name])}: ${text}`;

/**
 * Only the first entry of each list is read. A missing list, an empty one and a missing
 * description all become an empty text.
 */
const readTexts = (patient: Patient): Texts => ({
  patientAllergies: patient.patientAllergies?.[0]?.description ?? '',
  patientPrecedents: patient.patientPrecedents?.[0]?.description ?? '',
  patientMedications: patient.patientMedications?.[0]?.description ?? '',
});

export function useMedicalInfoForm(patient: Patient) {
  const { id: patientId } = patient;
  const { action: update } = useMutation(UPDATE_MEDICAL_INFO);
  const close = useCloseScreen();
  return useSavedForm({
    about: medicalInfo(patientId),
    place: { screenId: SCREEN_KEY_EDIT_MEDICAL_INFO, params: { patientId } },
    start: readTexts(patient),
    // Wrapped so that `close`, which can take a callback, gets no argument from the form.
    onSaved: () => close(),
    /** The server takes all three texts: those not edited here go back as others have left them. */
    async send(_, attempt) {
      const newest = await askForPatient(patientId).catch(throwExplained);
      const theirs = readTexts(newest);
      // The later spread wins: if only the allergies come back from `withOthers`, the other two
      // keep the newest text.
      const merged = { ...theirs, ...withOthers(attempt, theirs, { describe }) };
      // Spreading the newest first entry sends its other properties back along with the new
      // description. Where there was no entry, the object holds a description alone.
      const input = Object.fromEntries(
        names.map((name) => [name, { ...newest[name]?.[0], description: merged[name] }]),
      ) as unknown as MedicalInformation;
      // Noted after the fetch and right before the update, so an attempt that failed while asking
      // for the patient isn't marked as sent.
      attempt.noteSent();
      await update({ variables: { patientId, input } });
    },
  });
}

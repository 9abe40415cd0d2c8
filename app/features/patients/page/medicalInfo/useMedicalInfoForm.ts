import { useFormSave } from '@/components/saving/useFormSave';
import { useForm } from '@/design-system/forms/useForm';
import { SCREEN_KEY_EDIT_MEDICAL_INFO } from '@/navigation/screens/patients';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';
import { UPDATE_MEDICAL_INFO } from '@/store/patients/mutations';
import type { MedicalInformation, Patient } from '@/store/patients/types';

import { nameMissing } from '../../shared/PatientMissing';
import { refreshPatient } from '../../shared/refreshPatient';
import type { MedicalInfoParams } from './EditMedicalInfo';

type Texts = Record<keyof MedicalInformation, string>;

const readTexts = (patient: Patient): Texts => ({
  patientAllergies: patient.patientAllergies?.[0]?.description ?? '',
  patientPrecedents: patient.patientPrecedents?.[0]?.description ?? '',
  patientMedications: patient.patientMedications?.[0]?.description ?? '',
});

export function useMedicalInfoForm(patient: Patient, params: MedicalInfoParams) {
  const before = readTexts(patient);
  const form = useForm<Texts>({ defaultValues: { ...before, ...params.draft } });
  const { action: update } = useMutation(UPDATE_MEDICAL_INFO);
  const { isSaving, save } = useFormSave();
  const close = useCloseScreen();

  /** The server takes all three texts: those not edited here go back as others have left them. */
  async function send(changes: Partial<Texts>) {
    const newest = await refreshPatient(patient.id).catch(nameMissing);
    const texts = { ...readTexts(newest), ...changes };
    const input: MedicalInformation = {
      patientAllergies: {
        ...newest.patientAllergies?.[0],
        description: texts.patientAllergies,
      },
      patientPrecedents: {
        ...newest.patientPrecedents?.[0],
        description: texts.patientPrecedents,
      },
      patientMedications: {
        ...newest.patientMedications?.[0],
        description: texts.patientMedications,
      },
    };
    await update({ variables: { patientId: patient.id, input } });
    close();
  }

  function submit(texts: Texts) {
    const changes = Object.fromEntries(
      Object.entries(texts).filter(([name, text]) => text !== before[name as keyof Texts]),
    );
    return save(() => send(changes), {
      screenId: SCREEN_KEY_EDIT_MEDICAL_INFO,
      params: { patientId: patient.id, draft: changes },
    });
  }

  return { form, submit, isSaving };
}

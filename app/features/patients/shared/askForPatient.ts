import { loc } from '@/core/localisation';
import { askNow } from '@/store/askNow';
import { GET_PATIENT_SINGLE } from '@/store/patients/queries';
import type { Patient } from '@/store/patients/types';

/** Asks the server, and has every open screen show what it says. */
export async function askForPatient(id: number): Promise<Patient> {
  const patient = (await askNow(GET_PATIENT_SINGLE, { id }))?.patient;
  if (!patient) throw new Error(loc.t('mobile_app_doctors_general_error_message'));
  return patient;
}

import { askNow } from '@/store/askNow';
import { GET_PATIENT_SINGLE } from '@/store/patients/queries';
import type { Patient } from '@/store/patients/types';

/** Asks the server, and has every open screen show what it says. */
export async function refreshPatient(id: number): Promise<Patient | undefined> {
  return (await askNow(GET_PATIENT_SINGLE, { id }))?.patient ?? undefined;
}

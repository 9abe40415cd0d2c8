import { clientInstance } from '@/core/clientInstance';
import { getPatientFullName } from '@/core/utils/texts';

import { GET_PATIENT_SINGLE } from './queries';

/** For questions about what is a patient's: empty where their record hasn't been read yet. */
export function getKnownPatientName(id: number) {
  const known = clientInstance.instance?.readQuery({
    query: GET_PATIENT_SINGLE,
    variables: { id },
  })?.patient;
  return known ? getPatientFullName(known) : '';
}

/*
 * Loads a patient for a page and pairs the outcome with a reason for refusal, if there is one.
 */
import { useOutcome } from '@/components/fetched/useOutcome';
import { loc } from '@/core/localisation';
import { useQuery } from '@/store';
import { GET_PATIENT_SINGLE } from '@/store/patients/queries';

import { explainMissing } from '../shared/PatientMissing';

export function usePatient(id = 0) {
  // Without an id nothing is asked, and the refusal says "not found".
  const query = useQuery(GET_PATIENT_SINGLE, { variables: { id }, skip: !id });
  const fetched = useOutcome(query, { question: id, select: ({ patient }) => patient });

  // Also where the device still remembers the patient.
  return { fetched, refusal: id ? explainMissing(query.error) : loc.t('patient_not_found') };
}

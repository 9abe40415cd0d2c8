import type { Attempt } from '@/components/saving/attempt';
import { type Sent, saveRecord } from '@/components/saving/saveRecord';
import { loc } from '@/core/localisation';
import { getStoreClient } from '@/store';
import { askNow } from '@/store/askNow';
import { CREATE_PATIENT, UPDATE_PATIENT } from '@/store/patients/mutations';
import { GET_SUGGESTED_PATIENTS } from '@/store/patients/queries';

import { askForPatient } from '../shared/askForPatient';
import type { PatientValues } from './patientValues';

type Names = Pick<PatientValues, 'firstName' | 'lastName' | 'phone'>;
type NewPatient = Record<string, unknown> & Names;
export type SentPatient = Sent<NewPatient>;

/** Asked each time anew: the same person may have been created since the last one. */
export async function findLookAlikes({ firstName, lastName, phone }: Names) {
  const names = { firstName: firstName.trim(), lastName: lastName.trim(), phone };
  return (await askNow(GET_SUGGESTED_PATIENTS, names)).patientsSuggested ?? [];
}

/** Gives the id. */
export async function createPatient(
  patient: NewPatient,
  attempt: Attempt<PatientValues, SentPatient>,
): Promise<number> {
  const client = await getStoreClient();
  const id = await saveRecord(patient, attempt, {
    async findAlike(names) {
      const { firstName, lastName } = names;
      return (await findLookAlikes(names))
        .filter((each) => each.firstName === firstName && each.lastName === lastName)
        .map((each) => each.id);
    },
    async create(input) {
      const { data } = await client.mutate({ mutation: CREATE_PATIENT, variables: { input } });
      return data?.patient?.id;
    },
    async change(known, changed) {
      const input = { ...(await askForPatient(known)), ...changed };
      await client.mutate({ mutation: UPDATE_PATIENT, variables: { id: known, input } });
    },
  });
  if (id) return id;
  throw new Error(loc.t('mobile_app_doctors_general_error_message'));
}

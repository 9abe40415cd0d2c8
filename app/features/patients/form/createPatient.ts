import type { Attempt } from '@/components/saving/useSavedForm';
import { loc } from '@/core/localisation';
import { getStoreClient } from '@/store';
import { CREATE_PATIENT, UPDATE_PATIENT } from '@/store/patients/mutations';
import { GET_SUGGESTED_PATIENTS } from '@/store/patients/queries';

import { askForPatient } from '../shared/askForPatient';
import type { PatientValues } from './patientValues';

type Names = Pick<PatientValues, 'firstName' | 'lastName' | 'phone'>;

/** A new patient who was sent and may have been created. */
export interface SentPatient extends Names {
  /** Who looked alike before. */
  known: number[];
}

/** Asked each time anew: the same person may have been created since the last one. */
export async function findLookAlikes({ firstName, lastName, phone }: Names) {
  const client = await getStoreClient();
  const { data } = await client.query({
    query: GET_SUGGESTED_PATIENTS,
    variables: { firstName: firstName.trim(), lastName: lastName.trim(), phone },
    fetchPolicy: 'no-cache',
  });
  return data?.patientsSuggested ?? [];
}

async function findSent(sent: SentPatient) {
  const found = (await findLookAlikes(sent)).find(
    ({ id, firstName, lastName }) =>
      !sent.known.includes(id) && firstName === sent.firstName && lastName === sent.lastName,
  );
  return found?.id;
}

/** Gives the id. A patient whose creation had no answer is changed where they are there already. */
export async function createPatient(
  input: Record<string, unknown> & Names,
  { sent, noteSent }: Attempt<PatientValues, SentPatient>,
): Promise<number> {
  const client = await getStoreClient();
  const sentId = sent && (await findSent(sent));
  if (sentId) {
    const changed = { ...(await askForPatient(sentId)), ...input };
    await client.mutate({ mutation: UPDATE_PATIENT, variables: { id: sentId, input: changed } });
    return sentId;
  }
  const { firstName, lastName, phone } = input;
  const names = { firstName, lastName, phone };
  noteSent({ ...names, known: (await findLookAlikes(names)).map(({ id }) => id) });
  const { data } = await client.mutate({ mutation: CREATE_PATIENT, variables: { input } });
  if (data?.patient?.id) return data.patient.id;
  throw new Error(loc.t('mobile_app_doctors_general_error_message'));
}

import { getStoreClient } from '@/store';
import { GET_PATIENT_SINGLE } from '@/store/patients/queries';
import type { Patient } from '@/store/patients/types';

/** Asks the server, and has every open screen show what it says. */
export async function refreshPatient(id: number): Promise<Patient | undefined> {
  const client = await getStoreClient();
  const { data } = await client.query({
    query: GET_PATIENT_SINGLE,
    variables: { id },
    fetchPolicy: 'network-only',
  });
  return data?.patient ?? undefined;
}

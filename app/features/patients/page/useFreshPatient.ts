import { useState } from 'react';

import { getStoreClient, useQuery } from '@/store';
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

/**
 * The patient as the server knew them when a form was opened, for `useOutcome`: what is kept on the
 * device may be older than what others have written since.
 */
export function useFreshPatient(id: number) {
  const { data, loading, error, refetch } = useQuery(GET_PATIENT_SINGLE, {
    variables: { id },
    notifyOnNetworkStatusChange: true,
  });
  const [opened, setOpened] = useState<Patient>();
  if (!opened && !loading && !error && data?.patient) setOpened(data.patient);
  return { data: opened, loading, error, refetch };
}

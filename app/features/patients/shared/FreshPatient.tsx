import { type ReactNode, useState } from 'react';

import { FetchedView } from '@/components/fetched/FetchedView';
import { useOutcome } from '@/components/fetched/useOutcome';
import { Background } from '@/components/views/Background';
import { useQuery } from '@/store';
import { GET_PATIENT_SINGLE } from '@/store/patients/queries';
import type { Patient } from '@/store/patients/types';

import { explainMissing, PatientMissing } from './PatientMissing';

interface FreshPatientProps {
  patientId: number;
  /** With the way back, until the form has its own. */
  header: ReactNode;
  children: (patient: Patient) => ReactNode;
}

/**
 * For a form: the patient as the server knew them when it was opened. What is kept on the device may be
 * older than what others have written since.
 */
export function FreshPatient({ patientId: id, header, children }: FreshPatientProps) {
  const { data, loading, error, refetch } = useQuery(GET_PATIENT_SINGLE, {
    variables: { id },
    notifyOnNetworkStatusChange: true,
  });
  const [opened, setOpened] = useState<Patient>();
  if (!opened && !loading && !error && data?.patient) setOpened(data.patient);
  const fetched = useOutcome(
    { data: opened, loading, error, refetch },
    { question: id, select: (patient) => patient },
  );
  if (fetched.data) return children(fetched.data);

  const refusal = explainMissing(error);
  return (
    <Background type="secondary">
      {header}
      <FetchedView
        fetched={fetched}
        failed={refusal ? <PatientMissing message={refusal} /> : undefined}
      >
        {() => null}
      </FetchedView>
    </Background>
  );
}

/*
 * Holds a form back until a fresh answer about its patient has come, then hands the whole screen
 * over to it. Until then, or when the request fails, it draws the given header above the loading
 * or failure state.
 */
import type { ReactNode } from 'react';

import { FetchedView } from '@/components/fetched/FetchedView';
import { useFreshAnswer } from '@/components/fetched/useFreshAnswer';
import { Background } from '@/components/views/Background';
import { GET_PATIENT_SINGLE } from '@/store/patients/queries';
import type { Patient } from '@/store/patients/types';

import { explainMissing, PatientMissing } from './PatientMissing';

interface FreshPatientProps {
  patientId: number;
  /** With the way back, until the form has its own. */
  header: ReactNode;
  children: (patient: Patient) => ReactNode;
}

/** For a form: the patient as the server knows them now. */
export function FreshPatient({ patientId: id, header, children }: FreshPatientProps) {
  // A null patient becomes undefined, so it counts as no data and the form isn't drawn.
  const fetched = useFreshAnswer(GET_PATIENT_SINGLE, {
    variables: { id },
    select: ({ patient }) => patient ?? undefined,
  });
  // From here on the header given by the caller is no longer drawn, so the form must bring its
  // own.
  if (fetched.data) return children(fetched.data);

  // Falsy unless the request failed for a reason that explainMissing can put into words; other
  // failures keep FetchedView's own display.
  const refusal = fetched.status === 'failed' && explainMissing(fetched.failure);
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

import { FetchedView } from '@/components/fetched/FetchedView';
import { useOutcome } from '@/components/fetched/useOutcome';
import { QvSpinner } from '@/components/QvSpinner';
import { Background } from '@/components/views/Background';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_PATIENT_CREATE } from '@/navigation/screens/patients';
import { useQuery } from '@/store';
import { GET_PATIENT_SINGLE } from '@/store/patients/queries';

import { isPatientGone, PatientGone } from '../shared/PatientGone';
import { PatientForm } from './PatientForm';
import { PatientFormHeader } from './PatientFormHeader';

export type PatientFormParams = ScreenParams[typeof SCREEN_KEY_PATIENT_CREATE];

/** Creates a patient, or changes the basic data of one. */
export const PatientEditCreate = (params: PatientFormParams) =>
  params.patientId ? (
    <EditedPatient params={params} patientId={params.patientId} />
  ) : (
    <PatientForm params={params} />
  );

interface EditedPatientProps {
  params: PatientFormParams;
  patientId: number;
}

/** The whole record is sent back, so it must be the present one and not what the device has kept. */
function EditedPatient({ params, patientId }: EditedPatientProps) {
  const { data, loading, error, refetch } = useQuery(GET_PATIENT_SINGLE, {
    variables: { id: patientId },
  });
  const patient = useOutcome(
    { data: loading || error ? undefined : data, loading, error, refetch },
    { question: patientId, select: (answer) => answer.patient },
  );
  if (patient.data) return <PatientForm params={params} patient={patient.data} />;
  return (
    <Background type="secondary">
      <PatientFormHeader isEditing />
      <FetchedView fetched={patient} failed={isPatientGone(error) && <PatientGone />}>
        {() => <QvSpinner />}
      </FetchedView>
    </Background>
  );
}

import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_PATIENT_CREATE } from '@/navigation/screens/patients';
import type { Patient } from '@/store/patients/types';

import { FreshPatient } from '../shared/FreshPatient';
import { PatientForm } from './PatientForm';
import { PatientFormHeader } from './PatientFormHeader';
import { useEditedPatient, useNewPatient } from './usePatientForm';

export type PatientFormParams = ScreenParams[typeof SCREEN_KEY_PATIENT_CREATE];

/** Creates a patient, or changes the basic data of one. */
export function PatientEditCreate(params: PatientFormParams) {
  if (!params.patientId) return <NewPatient {...params} />;
  return (
    <FreshPatient patientId={params.patientId} header={<PatientFormHeader isEditing />}>
      {(patient) => <EditedPatient params={params} patient={patient} />}
    </FreshPatient>
  );
}

const NewPatient = (params: PatientFormParams) => (
  <PatientForm params={params} {...useNewPatient(params)} />
);

const EditedPatient = ({ params, patient }: { params: PatientFormParams; patient: Patient }) => (
  <PatientForm params={params} {...useEditedPatient(params, patient)} isEditing />
);

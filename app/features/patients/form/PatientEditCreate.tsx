import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_PATIENT_CREATE } from '@/navigation/screens/patients';

import { FreshPatient } from '../shared/FreshPatient';
import { PatientForm } from './PatientForm';
import { PatientFormHeader } from './PatientFormHeader';

export type PatientFormParams = ScreenParams[typeof SCREEN_KEY_PATIENT_CREATE];

/** Creates a patient, or changes the basic data of one. */
export function PatientEditCreate(params: PatientFormParams) {
  if (!params.patientId) return <PatientForm params={params} />;
  return (
    <FreshPatient patientId={params.patientId} header={<PatientFormHeader isEditing />}>
      {(patient) => <PatientForm params={params} patient={patient} />}
    </FreshPatient>
  );
}

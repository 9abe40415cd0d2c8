/*
 * Keeps the form's patient in step with its patientId and opens the screens that change either.
 * The id is the choice; the record is fetched for it and then proposed to the form. Picking and
 * editing both end in onPressPatient, which either fetches the same patient again or switches to
 * another, and then returns to the form.
 */
import { trackCustomEvent } from '@/analytics';
import { getFailed } from '@/components/fetched/FailedPart';
import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { openScreenWithPush } from '@/navigation';
import {
  type PickedPatient,
  SCREEN_KEY_PATIENT_EDIT,
  SCREEN_KEY_PATIENTS_SELECTION,
} from '@/navigation/screens/patients';
import { useQuery } from '@/store';
import type { AppointmentFormValues } from '@/store/appointments/requestTypes';
import { GET_PATIENT_SINGLE } from '@/store/patients/queries';
import type { Patient } from '@/store/patients/types';

import { noVoucher } from '../noVoucher';
import { useAppointmentValues } from '../useAppointmentValues';

interface PatientFieldInput {
  /**
   * Handed on to the selection screen together with the schedule's id.
   */
  scheduleFacilityId?: number;
  /** From the screens on which a patient is picked or changed. */
  returnToForm: () => void;
}

export function usePatientField({ scheduleFacilityId, returnToForm }: PatientFieldInput) {
  const { patientId, patient, scheduleId, isEditing, write, propose } = useAppointmentValues(
    'patientId',
    'patient',
    'scheduleId',
    'isEditing',
  );
  // The 0 merely fills the variable's type: without an id the query is skipped, so it isn't sent.
  const query = useQuery(GET_PATIENT_SINGLE, {
    variables: { id: patientId ?? 0 },
    skip: !patientId,
  });

  const { data, loading, refetch } = query;
  // The ids are compared so that a record of a formerly chosen patient can't land under the new
  // id.
  useOnChange(data?.patient, () => {
    if (data?.patient?.id === patientId) propose({ patient: data?.patient });
  });

  // The same id comes back when details were edited or the patient was picked again, so fetching
  // is enough and the voucher stays. Another patient counts as new only without a last appointment
  // and without a count: 3 appointments and no date is not new.
  function onPressPatient({ id, lastAppointmentDate, appointments }: PickedPatient) {
    if (id === patientId) {
      refetch();
    } else {
      // Nothing of the former patient may stay: neither how to reach them nor what they have paid.
      write({
        ...noVoucher,
        patientId: id,
        patient: null,
        isNewPatient: !lastAppointmentDate && !appointments,
      });
    }
    returnToForm();
  }

  function pick() {
    trackCustomEvent({ category: 'Appointment form', action: 'Search-Patient', label: '' });
    openScreenWithPush(SCREEN_KEY_PATIENTS_SELECTION, {
      onPressPatient,
      isFromAppointmentForm: true,
      scheduleId,
      scheduleFacilityId,
    });
  }

  // Passes the same callback as pick, so a changed record is fetched again on the way back.
  const edit = () =>
    openScreenWithPush(SCREEN_KEY_PATIENT_EDIT, {
      patientId,
      isAppointmentForm: true,
      onPressPatient,
    });

  // A patient already in the form hides both the loading and the failure, as there is something to
  // show.
  return {
    patient: patient && { ...patient, lines: listContactLines(patient) },
    isLoading: loading && !patient,
    failed: patient ? undefined : getFailed(query),
    isEditing,
    pick,
    edit,
  };
}

/** An edited visit's own record of its patient names the insurance in another place. */
function getInsuranceName(patient: NonNullable<AppointmentFormValues['patient']>) {
  if ('insurance' in patient) return patient.insurance?.name;
  // Here the insurance counts only if hasInsurance is set, even when a name is present.
  const { hasInsurance, insurances } = patient as Patient;
  return hasInsurance ? (insurances as { name?: string } | null)?.name : undefined;
}

function listContactLines(patient: NonNullable<AppointmentFormValues['patient']>) {
  const { phone, email } = patient;
  const insurance = getInsuranceName(patient);
  // With nothing known, one line says so. With just a phone, the result is the phone and the text
  // for no insurer.
  if (!phone && !email && !insurance) return [loc.t('mobile_no_contact_information')];
  // Only a null or undefined name is replaced by that text; empty entries are dropped by the
  // filter.
  return [phone, email, insurance ?? loc.t('sin_aseguradora')].filter((line) => line);
}

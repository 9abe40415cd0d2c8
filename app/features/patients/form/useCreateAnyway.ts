/*
 * Creates a patient although similar ones are already on record. `createAnyway` runs `send`
 * through the shared form save and hands over this screen with its params; `send` completes the
 * prepared input with a facility, creates the patient and leads on to the next screen.
 */
import { useFormSave } from '@/components/saving/useFormSave';
import { loc } from '@/core/localisation';
import { SCREEN_KEY_PATIENTS_SUGGESTED } from '@/navigation/screens/patients';
import { useLeadOn } from '@/navigation/useLeadOn';
import { useMutation, useQuery } from '@/store';
import { GET_PLACES } from '@/store/facility/queries';
import { CREATE_PATIENT } from '@/store/patients/mutations';

import type { SuggestedParams } from './PatientsSuggested';
import { getFacilityId, getPlace } from './patientValues';
import { returnToAppointmentForm, showNewPatient } from './savedPatient';

/** The patient is none of those who look alike. */
export function useCreateAnyway(params: SuggestedParams) {
  const { patientToCreate, isAppointmentForm, onPressPatient } = params;
  const places = useQuery(GET_PLACES).data?.places ?? [];
  const { action: create } = useMutation(CREATE_PATIENT);
  const { isSaving, save } = useFormSave();
  const leadOn = useLeadOn();

  async function send() {
    const place = getPlace(places, patientToCreate.placeId);
    const input = { ...patientToCreate, facilityId: getFacilityId(place) ?? null };
    const id = (await create({ variables: { input } })).data?.patient?.id;
    // An answer without an id counts as a failed save, so `leadOn` isn't reached.
    if (!id) throw new Error(loc.t('mobile_app_doctors_general_error_message'));
    leadOn(() => {
      // Both conditions are needed to go back to a booking: without `onPressPatient` the new
      // patient's details are shown even there.
      if (isAppointmentForm && onPressPatient) returnToAppointmentForm(id, onPressPatient);
      else showNewPatient(id);
    });
  }

  return {
    isSaving,
    createAnyway: () => save(send, { screenId: SCREEN_KEY_PATIENTS_SUGGESTED, params }),
  };
}

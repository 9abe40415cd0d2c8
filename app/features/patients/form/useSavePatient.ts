/*
 * Saves the patient form, for an edited patient as well as for a new one. `savePatient` wraps
 * `send` in the shared form save; `send` checks the phone and then leaves the work to `change` or
 * `add`, depending on whether a patient was given. Neither of them navigates: each returns a
 * function with the way on, which `send` runs inside `leadOn`. A failure is thrown before that
 * point, so the user isn't led away from the form.
 */
import { getDefaultStore } from 'jotai';

import { FormWarning } from '@/components/saving/tellFailedSave';
import { useFormSave } from '@/components/saving/useFormSave';
import { loc } from '@/core/localisation';
import { popScreen, replaceScreen } from '@/navigation';
import {
  SCREEN_KEY_PATIENT_CREATE,
  SCREEN_KEY_PATIENT_EDIT,
  SCREEN_KEY_PATIENTS_SUGGESTED,
} from '@/navigation/screens/patients';
import { useLeadOn } from '@/navigation/useLeadOn';
import { getStoreClient, useMutation } from '@/store';
import type { Place } from '@/store/facility/queries';
import { CREATE_PATIENT, PHONE_NUMBER, UPDATE_PATIENT } from '@/store/patients/mutations';
import { GET_SUGGESTED_PATIENTS } from '@/store/patients/queries';
import type { Patient } from '@/store/patients/types';

import { showNewPatientSheetAtom } from '../../startGuide/shared/atoms';
import { nameMissing } from '../shared/PatientMissing';
import { refreshPatient } from '../shared/refreshPatient';
import type { PatientFormParams } from './PatientEditCreate';
import {
  getChanges,
  getDraft,
  getFacilityId,
  getNewPatient,
  getPlace,
  PATIENT_CREATED_FROM,
  type PatientValues,
} from './patientValues';
import { returnToAppointmentForm, showNewPatient, trackReturn } from './savedPatient';

interface SaveInput {
  params: PatientFormParams;
  /** The edited one. */
  patient?: Patient;
  /**
   * Read only when a patient is added; an edit doesn't look at them.
   */
  places: readonly Place[];
}

export function useSavePatient({ params, patient, places }: SaveInput) {
  const { isAppointmentForm = false, scheduleId, scheduleFacilityId, onPressPatient } = params;
  const { action: checkPhone } = useMutation(PHONE_NUMBER);
  const { action: create } = useMutation(CREATE_PATIENT);
  const { action: update } = useMutation(UPDATE_PATIENT);
  const { isSaving, save } = useFormSave();
  const leadOn = useLeadOn();

  async function refuseWrongPhone(phone: string) {
    if (!phone) return;
    const { data } = await checkPhone({ variables: { input: { phone } } });
    if (data?.phoneNumber?.isValid === false) throw new FormWarning(loc.t('phone_invalid'));
  }

  // Shared by both ways of saving, so an edit sends the origin too.
  const createdFrom = isAppointmentForm
    ? PATIENT_CREATED_FROM.ADMIN_BOOKING
    : PATIENT_CREATED_FROM.MANUAL_IMPORT;

  /** Gives the way on from the form. */
  async function change(opened: Patient, values: PatientValues) {
    const { id } = opened;
    // The server takes the whole record: the rest of it goes back as others have left it.
    const newest = await refreshPatient(id).catch(nameMissing);
    // Later spreads win: what `getChanges` finds between the opened record and the typed values
    // lies over the newest record. If it gives only an email, a phone changed meanwhile from 600
    // to 611 goes back as 611.
    const changed = { ...newest, ...getChanges(opened, values), createdFrom, scheduleId };
    await update({ variables: { id, input: changed } });
    // Handed back uncalled: `send` calls it once it may leave the form.
    if (!isAppointmentForm) return popScreen;
    return () => {
      trackReturn(isAppointmentForm);
      returnToAppointmentForm(id, onPressPatient);
    };
  }

  async function add(values: PatientValues) {
    const place = getPlace(places, values.placeId);
    const ownFacilityId = getFacilityId(place, scheduleFacilityId);
    // With `scheduleFacilityId` 7 a booking takes 7 even if the picked place belongs to facility
    // 9; without it the place decides.
    const facilityId = isAppointmentForm ? (scheduleFacilityId ?? ownFacilityId) : ownFacilityId;
    if (!facilityId && !isAppointmentForm) {
      throw new FormWarning(loc.t('mobile_app_doctors_general_error_message'));
    }
    const placeId = place ? String(place.userOwnerId) : null;
    const patientToCreate = { ...getNewPatient(values), placeId, createdFrom };

    // With look-alikes nothing is created yet. The prepared patient travels to the next screen
    // without a facility, which is worked out there from `placeId`, and without the form's
    // `scheduleId` inside it.
    if (await hasLookAlikes(values)) {
      const origin = { isAppointmentForm, scheduleId, onPressPatient };
      return () => replaceScreen(SCREEN_KEY_PATIENTS_SUGGESTED, { patientToCreate, ...origin });
    }
    const input = { ...patientToCreate, facilityId: facilityId ?? null, scheduleId };
    const id = (await create({ variables: { input } })).data?.patient?.id;
    // Without an id there is nobody to show or to return, so the save counts as failed.
    if (!id) throw new Error(loc.t('mobile_app_doctors_general_error_message'));
    return () => {
      trackReturn(isAppointmentForm);
      if (isAppointmentForm) returnToAppointmentForm(id, onPressPatient);
      else showNewPatient(id);
    };
  }

  async function send(values: PatientValues) {
    await refuseWrongPhone(values.phone);
    // Has to finish before `leadOn`: the way on is known only when the server has answered.
    const goOn = patient ? await change(patient, values) : await add(values);
    leadOn(() => {
      // Set before the screen changes, and also when the way on leads to the look-alikes.
      if (params.showCreatePatientGuide) getDefaultStore().set(showNewPatientSheetAtom, true);
      goOn();
    });
  }

  // The screen and its params go along with the save, with the typed values as `draft`, so that
  // the form can be opened again as it was left.
  const savePatient = (values: PatientValues) =>
    save(() => send(values), {
      screenId: patient ? SCREEN_KEY_PATIENT_EDIT : SCREEN_KEY_PATIENT_CREATE,
      params: { ...params, draft: getDraft(values, patient) },
    });

  return { isSaving, savePatient };
}

/** Asked each time anew: the same person may have been created since the last one. */
async function hasLookAlikes({ firstName, lastName, phone }: PatientValues) {
  // Names are trimmed for the search, the phone goes as typed. An answer without data counts as no
  // look-alikes, and the patient is then created.
  const client = await getStoreClient();
  const { data } = await client.query({
    query: GET_SUGGESTED_PATIENTS,
    variables: { firstName: firstName.trim(), lastName: lastName.trim(), phone },
    fetchPolicy: 'no-cache',
  });
  return Boolean(data?.patientsSuggested?.length);
}

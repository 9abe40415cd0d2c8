/*
 * Holds the logic behind two saved forms, one for an existing patient and one for a new patient.
 * Both hand `useSavedForm` a memory key, the start values, a check of the email, a `send` and a
 * way on after success. Each `send` gets the typed values and an `attempt`, which keeps track of
 * what has already gone out. A refusal is thrown, as `FormWarning` or `Undecided`, and so ends the
 * sending before anything is written. Navigation goes through `leadOn` and comes only after the
 * save or a choice of the user.
 */
import { getDefaultStore } from 'jotai';
import type { Attempt } from '@/components/saving/attempt';
import { formAbout } from '@/components/saving/formMemory';
import { FormWarning, Undecided } from '@/components/saving/tellFailedSave';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { loc } from '@/core/localisation';
import { popScreen, replaceScreen } from '@/navigation';
import { withoutQuestion } from '@/navigation/leaving';
import {
  SCREEN_KEY_PATIENT_CREATE,
  SCREEN_KEY_PATIENT_EDIT,
  SCREEN_KEY_PATIENTS_SUGGESTED,
} from '@/navigation/screens/patients';
import { useLeadOn } from '@/navigation/useLeadOn';
import { getStoreClient, useMutation } from '@/store';
import { GET_PLACES } from '@/store/facility/queries';
import { PHONE_NUMBER, UPDATE_PATIENT } from '@/store/patients/mutations';
import type { Patient } from '@/store/patients/types';

import { showNewPatientSheetAtom } from '../../startGuide/shared/atoms';
import { askForPatient } from '../shared/askForPatient';
import { findEmailFault } from '../shared/findEmailFault';
import { withOthersOfPatient } from '../shared/othersOfPatient';
import { throwExplained } from '../shared/PatientMissing';
import { createPatient, findLookAlikes, type SentPatient } from './createPatient';
import type { PatientFormParams } from './PatientEditCreate';
import {
  getChanges,
  getFacilityId,
  getNewPatient,
  getPlace,
  PATIENT_CREATED_FROM,
  type PatientValues,
  readValues,
} from './patientValues';
import { returnToAppointmentForm, showNewPatient, trackReturn } from './savedPatient';

const patientForm = formAbout<PatientValues, SentPatient>('patient');

/** A visit's new patient isn't the one that was begun elsewhere. */
const newPatient = ({ isAppointmentForm, scheduleId }: PatientFormParams) =>
  patientForm('new', isAppointmentForm ? `visit ${scheduleId}` : undefined);

/**
 * A missing `isAppointmentForm` counts as false, so the patient is then marked as a manual import.
 */
const getOrigin = ({ isAppointmentForm = false }: PatientFormParams) =>
  isAppointmentForm ? PATIENT_CREATED_FROM.ADMIN_BOOKING : PATIENT_CREATED_FROM.MANUAL_IMPORT;

const validate = ({ email }: PatientValues) => ({ email: findEmailFault(email) });

/** Changes the basic data of a patient. */
export function useEditedPatient(params: PatientFormParams, patient: Patient) {
  const { isAppointmentForm = false, scheduleId, onPressPatient } = params;
  const { id } = patient;
  const refuseWrongPhone = usePhoneRefusal();
  const { action: update } = useMutation(UPDATE_PATIENT);
  const leadOn = useLeadOn();

  return useSavedForm({
    about: patientForm(id),
    place: { screenId: SCREEN_KEY_PATIENT_EDIT, params },
    start: readValues(patient),
    validate,
    async send(values, attempt) {
      // Comes first, so that a wrong number stops the save before the record is fetched or marked
      // as sent.
      await refuseWrongPhone(values.phone);
      // The server takes the whole record: the rest of it goes back as others have left it.
      const newest = await askForPatient(id).catch(throwExplained);
      const theirs = readValues(newest);
      // The order matters: what `withOthersOfPatient` gives wins over the values just read from
      // the server, and fields it leaves out keep those.
      const merged = { ...theirs, ...withOthersOfPatient(attempt, theirs) };
      const changed = { ...newest, ...getChanges(newest, merged) };
      const input = { ...changed, createdFrom: getOrigin(params), scheduleId };
      // Noted before the request, not after it: if the answer gets lost, the server may still have
      // made the change, and a retry has to know that.
      attempt.noteSent();
      await update({ variables: { id, input } });
    },
    onSaved: () =>
      leadOn(() => {
        if (!isAppointmentForm) return popScreen();
        trackReturn(isAppointmentForm);
        returnToAppointmentForm(id, onPressPatient);
      }),
  });
}

/** Creates a patient. Who looks like another is shown first, unless the user knows that it is somebody else. */
export function useNewPatient(params: PatientFormParams, isSomebodyElse = false) {
  const { isAppointmentForm = false, scheduleId, scheduleFacilityId, onPressPatient } = params;
  const refuseWrongPhone = usePhoneRefusal();
  const leadOn = useLeadOn();

  async function send(values: PatientValues, attempt: Attempt<PatientValues, SentPatient>) {
    const client = await getStoreClient();
    const { data } = await client.query({ query: GET_PLACES });
    const place = getPlace(data?.places ?? [], values.placeId);
    const ownFacilityId = getFacilityId(place, scheduleFacilityId);
    // In a booking the schedule's facility wins: with `scheduleFacilityId` 7 the patient goes to
    // 7, whatever place was picked. Elsewhere 7 is only handed to `getFacilityId` along with the
    // place.
    const facilityId = isAppointmentForm ? (scheduleFacilityId ?? ownFacilityId) : ownFacilityId;
    const input = {
      ...getNewPatient(values),
      placeId: place ? String(place.userOwnerId) : null,
      createdFrom: getOrigin(params),
    };
    // From the list of look-alikes neither the phone nor the similar patients are checked again,
    // and the input carries no `scheduleId`; a missing facility goes out as null.
    if (isSomebodyElse) {
      return createPatient({ ...input, facilityId: getFacilityId(place) ?? null }, attempt);
    }
    await refuseWrongPhone(values.phone);
    // Only a booking may go on without a facility; it then sends null.
    if (!facilityId && !isAppointmentForm) {
      throw new FormWarning(loc.t('mobile_app_doctors_general_error_message'));
    }
    // After an earlier sending the search is skipped: the patient may have been created by it and
    // would now turn up as their own look-alike.
    if (!attempt.sent && (await findLookAlikes(values)).length > 0) {
      throw new Undecided(loc.t('avoid_patients_duplication_alert_title'), () =>
        leadOn(showLookAlikes),
      );
    }
    return createPatient({ ...input, facilityId: facilityId ?? null, scheduleId }, attempt);
  }

  /** In the place of the form: they go on with what was typed into it. */
  function showLookAlikes() {
    // The guide is told here because `onSaved` leaves it out when the patient is saved from the
    // list of look-alikes.
    tellGuide();
    withoutQuestion(() => replaceScreen(SCREEN_KEY_PATIENTS_SUGGESTED, params));
  }

  function tellGuide() {
    if (params.showCreatePatientGuide) getDefaultStore().set(showNewPatientSheetAtom, true);
  }

  // The form and the list of look-alikes build the same `about` from the same params, so both work
  // on one remembered set of values.
  return useSavedForm({
    about: newPatient(params),
    place: {
      screenId: isSomebodyElse ? SCREEN_KEY_PATIENTS_SUGGESTED : SCREEN_KEY_PATIENT_CREATE,
      params,
    },
    start: readValues(),
    isNew: true,
    validate,
    send,
    onSaved: (id) =>
      leadOn(() => {
        if (!isSomebodyElse) {
          tellGuide();
          trackReturn(isAppointmentForm);
        }
        // From the form a booking is returned to in either case; from the look-alikes only with
        // `onPressPatient`. Otherwise the new patient is shown.
        const hasReturn = isAppointmentForm && (onPressPatient || !isSomebodyElse);
        if (hasReturn) returnToAppointmentForm(id, onPressPatient);
        else showNewPatient(id);
      }),
  });
}

function usePhoneRefusal() {
  const { action: checkPhone } = useMutation(PHONE_NUMBER);
  return async (phone: string) => {
    // The phone is optional: an empty one is let through without asking the server.
    if (!phone) return;
    const { data } = await checkPhone({ variables: { input: { phone } } });
    // Only an explicit false refuses the number; an answer without `isValid` lets it pass.
    if (data?.phoneNumber?.isValid === false) throw new FormWarning(loc.t('phone_invalid'));
  };
}

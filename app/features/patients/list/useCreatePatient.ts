/*
 * Returns a function that opens the patient form with the caller's appointment details and
 * handler, and takes the guide flag from a shared atom along.
 */
import { useAtom } from 'jotai';

import { trackEvent } from '@/analytics';
import { openScreenWithPush } from '@/navigation';
import type { ScreenParams } from '@/navigation/screens';
import {
  SCREEN_KEY_PATIENT_CREATE,
  type SCREEN_KEY_PATIENTS_SELECTION,
} from '@/navigation/screens/patients';

import { showCreatePatientGuideAtom } from '../../startGuide/shared/atoms';

type Origin = ScreenParams[typeof SCREEN_KEY_PATIENTS_SELECTION];

/** Opens the form, which hands the new patient to whoever asked for one. */
export function useCreatePatient({
  isFromAppointmentForm = false,
  scheduleId,
  scheduleFacilityId,
  onPressPatient,
}: Origin) {
  const [showCreatePatientGuide, setIsGuided] = useAtom(showCreatePatientGuideAtom);

  return function createPatient() {
    trackEvent(isFromAppointmentForm ? 'appointmentForm' : 'patients', 'clickNewPatient');
    openScreenWithPush(SCREEN_KEY_PATIENT_CREATE, {
      isAppointmentForm: isFromAppointmentForm,
      scheduleId,
      scheduleFacilityId,
      showCreatePatientGuide,
      onPressPatient,
    });
    // The form already has the flag as a param. Clearing the atom hides the tooltip that waits on
    // it, and the next opening goes without the guide.
    setIsGuided(false);
  };
}

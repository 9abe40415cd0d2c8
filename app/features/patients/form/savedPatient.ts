import { trackEvent } from '@/analytics';
import { popToScreen, replaceScreen } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';
import { type PickedPatient, SCREEN_KEY_PATIENT_DETAILS } from '@/navigation/screens/patients';

/** The appointment form takes the patient and comes back. */
export function returnToAppointmentForm(
  patientId: number,
  onPressPatient?: (patient: PickedPatient) => void,
) {
  if (onPressPatient) onPressPatient({ id: patientId });
  else popToScreen(SCREEN_KEY_APPOINTMENT_FORM);
}

/** In the place of the form, to which there is no way back. */
export const showNewPatient = (patientId: number) =>
  replaceScreen(SCREEN_KEY_PATIENT_DETAILS, { patientId });

export const trackReturn = (isAppointmentForm: boolean) =>
  trackEvent(
    'patients',
    isAppointmentForm ? 'dappEditAndBackToAppointmentForm' : 'dappEditAndBackToDetail',
  );

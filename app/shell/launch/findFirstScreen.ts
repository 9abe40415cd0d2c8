import { isClinicUserTypeCode } from '@/core/session/userTypes';
import { SELECT_DOCTOR_SCREEN, TAB_NAVIGATOR } from '@/navigation/screens/shell';
import { GET_DOCTOR_ID, GET_HOST } from '@/store/general/queries';
import { readLocalState } from '@/store/readLocalState';

/** Whether it is known for whom the app acts. */
export function isHostSaved() {
  const { kelvoraDoctorId, userType } = readLocalState(GET_HOST);
  return Boolean(kelvoraDoctorId) && Number(userType) > 0;
}

/** The tab bar once there is a host; for a centre that takes its doctor too. */
export function findFirstScreen() {
  const { userType } = readLocalState(GET_HOST);
  const isComplete = !isClinicUserTypeCode(userType) || readLocalState(GET_DOCTOR_ID).doctorId;
  return isHostSaved() && isComplete ? TAB_NAVIGATOR : SELECT_DOCTOR_SCREEN;
}

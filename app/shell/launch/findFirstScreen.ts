import { isClinicUserTypeCode } from '@/auth/userTypes';
import { getStoreClient } from '@/store';
import { GET_DOCTOR_ID, GET_HOST } from '@/store/general/queries';

import { SELECT_DOCTOR_SCREEN, TAB_NAVIGATOR } from '../screenKeys';

/** The tab bar once it is known for whom the app acts; for a centre that takes its doctor too. */
export async function findFirstScreen() {
  const client = await getStoreClient();
  const { kelvoraDoctorId, userType } = client.readQuery({ query: GET_HOST }) ?? {};
  const isHostSaved = Boolean(kelvoraDoctorId) && Number(userType) > 0;
  const isComplete =
    !isClinicUserTypeCode(userType) || client.readQuery({ query: GET_DOCTOR_ID })?.doctorId;
  return isHostSaved && isComplete ? TAB_NAVIGATOR : SELECT_DOCTOR_SCREEN;
}

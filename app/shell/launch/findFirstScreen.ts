import { isClinicUserTypeCode } from '@/auth/userTypes';
import { getStoreClient } from '@/store';
import { GET_DOCTOR_ID, GET_HOST } from '@/store/general/queries';

import { SELECT_DOCTOR_SCREEN, TAB_NAVIGATOR } from '../screenKeys';

/** Whether it is known for whom the app acts. */
export async function isHostSaved() {
  const client = await getStoreClient();
  const { kelvoraDoctorId, userType } = client.readQuery({ query: GET_HOST }) ?? {};
  return Boolean(kelvoraDoctorId) && Number(userType) > 0;
}

/** The tab bar once there is a host; for a centre that takes its doctor too. */
export async function findFirstScreen() {
  const client = await getStoreClient();
  const { userType } = client.readQuery({ query: GET_HOST }) ?? {};
  const isComplete =
    !isClinicUserTypeCode(userType) || client.readQuery({ query: GET_DOCTOR_ID })?.doctorId;
  return (await isHostSaved()) && isComplete ? TAB_NAVIGATOR : SELECT_DOCTOR_SCREEN;
}

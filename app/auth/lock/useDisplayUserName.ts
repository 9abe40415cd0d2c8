import { clientInstance } from '@/core/clientInstance';
import { isClinicUserTypeCode } from '@/core/session/userTypes';
import { GET_PROFILE } from '@/store/user/queries';

/** The name to greet with, as far as the device knows it without asking the server. */
export function useDisplayUserName() {
  const profile = clientInstance.instance?.readQuery({ query: GET_PROFILE })?.getProfile;
  const isClinic = isClinicUserTypeCode(profile?.userTypeId);
  return { displayUserName: isClinic ? profile?.clinicName : profile?.firstName };
}

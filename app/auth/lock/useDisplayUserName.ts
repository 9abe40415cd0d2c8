import { isClinicUserTypeCode } from '@/core/session/userTypes';
import { useGetDoctor } from '@/store/user/useGetDoctor';

/** The name to greet with, as far as the device knows it without asking the server. */
export function useDisplayUserName() {
  const { profile } = useGetDoctor({ fetchPolicy: 'cache-only' });
  const { userTypeId, clinicName, firstName } = profile;
  return { displayUserName: isClinicUserTypeCode(userTypeId) ? clinicName : firstName };
}

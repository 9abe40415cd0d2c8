import { getShowGpFeatures } from '@/core/countrySettings';
import { isUserTypePermissionGranted, USER_TYPES } from '@/core/permissions';

import { getLocalCountryCode } from '../environment';
import { useQuery } from '../hooks/queries';
import { CHECK_IS_PUBLIC_PRACTITIONER } from './queries';
import { useGetDoctor } from './useGetDoctor';

/** Whether the user is a doctor of the public health service, where a market tells them apart. */
export function usePublicPractitioner() {
  const { profile } = useGetDoctor();
  const isUserDoctorType = isUserTypePermissionGranted(USER_TYPES.DOCTOR, profile.userType);
  const { data } = useQuery(CHECK_IS_PUBLIC_PRACTITIONER, {
    skip: !isUserDoctorType || !getShowGpFeatures(getLocalCountryCode()),
  });
  const answer = data?.checkIsPublicPractitioner?.id;
  return { isPublicPractitioner: String(answer) === 'true', isUserDoctorType };
}

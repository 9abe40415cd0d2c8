import { isSecretaryUserTypeCode } from '@/core/session/userTypes';
import { useQuery } from '@/store';
import { GET_PROFILE_URL } from '@/store/clinicDoctors/queries';
import { GET_PROFILE } from '@/store/user/queries';

/** The public profile of the doctor, or of the doctor that a secretary works for. */
export function useGetShareProfileUrl(): string {
  const profile = useQuery(GET_PROFILE).data?.getProfile;
  const id = isSecretaryUserTypeCode(profile?.userTypeId)
    ? profile?.hostId || profile?.id
    : profile?.id;
  const { data } = useQuery(GET_PROFILE_URL, {
    skip: !id,
    variables: {
      id: id ?? 0,
      utmSource: 'app',
      utmMedium: 'copy_link',
      utmCampaign: 'doctor_share_profile',
    },
  });
  return data?.getDoctorUrl?.doctorUrl ?? '';
}

import { FB_REMOTE_CONFIG_REGISTRY, useRemoteConfig } from '@/core/remoteConfig';
import { useQuery } from '@/store';
import { GET_TEST_PROPERTIES } from '@/store/general/queries';
import { CAN_SEND_REFERRAL_URL } from '@/store/referral/queries';

/** Whether the doctor may invite others; without a clear yes the programme isn't offered. */
export function useCanSeeReferralProgram() {
  const isOffered = useRemoteConfig(FB_REMOTE_CONFIG_REGISTRY.canUseReferralProgram);
  const isTestVorta = useQuery(GET_TEST_PROPERTIES).data?.isTestVorta;
  const { data } = useQuery(CAN_SEND_REFERRAL_URL, {
    skip: !isOffered || isTestVorta === true,
  });
  return data?.isGranted === true;
}

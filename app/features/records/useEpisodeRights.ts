import { getCanShowEHR } from '@/core/countrySettings';
import { isUserTypePermissionGranted, PERMISSION__EDIT_CREATE_EHR } from '@/core/permissions';
import { useQuery } from '@/store';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { FEATURES } from '@/store/packaging/packages';
import { usePackaging } from '@/store/packaging/usePackaging';
import { GET_PROFILE } from '@/store/user/queries';
import { useCommercialTypeAccesses } from '@/store/user/useCommercialTypeAccesses';

/** Whether the user may write episodes at all: doctors do, where the market has them. */
export function useWritesEpisodes(): boolean {
  const profile = useQuery(GET_PROFILE).data?.getProfile;
  return (
    isUserTypePermissionGranted(PERMISSION__EDIT_CREATE_EHR, profile?.userType) &&
    getCanShowEHR(profile?.countryCode)
  );
}

/** What the plan of the patient's owner includes, and with it the user may write. */
export function useEpisodeRights(ownerId?: number | null) {
  const isSoldByPackage = useUnleashFeatureToggle(UNLEASH_REGISTRY.TierPricingShowUpselling);
  const { isPackagingEnabled, hasFeatureByPatientOwnerId } = usePackaging();
  const { canUseEHR } = useCommercialTypeAccesses();
  const writes = useWritesEpisodes();
  const isIncluded =
    isPackagingEnabled && isSoldByPackage
      ? hasFeatureByPatientOwnerId(FEATURES.EHR_WRITE, ownerId)
      : canUseEHR;
  return { isIncluded, canWrite: isIncluded && writes };
}

/*
 * Requires both the records feature and a permission of the user's type. Until the profile has
 * loaded, the permission is checked with an undefined type. Both hooks run before the two are
 * combined.
 */
import {
  isUserTypePermissionGranted,
  PERMISSION__VIEW_MEDICAL_BACKGROUND,
} from '@/core/permissions';
import { useQuery } from '@/store';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { GET_PROFILE } from '@/store/user/queries';

/** Who works at the desk sees no allergies, illnesses and episodes. */
export function useCanSeeBackground(): boolean {
  const hasRecords = useUnleashFeatureToggle(UNLEASH_REGISTRY.DisplayEhr);
  const userType = useQuery(GET_PROFILE).data?.getProfile?.userType;
  return hasRecords && isUserTypePermissionGranted(PERMISSION__VIEW_MEDICAL_BACKGROUND, userType);
}

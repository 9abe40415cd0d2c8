/*
 * Joins three toggles, the doctor and two queries into the package tests. While packaging is off,
 * the reads are skipped and the tests work on empty lists.
 */
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '../featureToggles';
import { useQuery } from '../hooks/queries';
import { GET_ADDITIONAL_INFO_SCHEDULES } from '../schedules/queries';
import { useGetDoctor } from '../user/useGetDoctor';
import { createPackageTests } from './packages';
import { GET_FEATURES_LIST } from './queries';

/** Only while `isPackagingEnabled` do the package's answers count; else the plan decides. */
export function usePackaging() {
  const usesPackages = useUnleashFeatureToggle(UNLEASH_REGISTRY.TierPricingUsePackageApp);
  const isPricingActive = useUnleashFeatureToggle(UNLEASH_REGISTRY.PricingPackagingActivation);
  const isOwnerIgnored = useUnleashFeatureToggle(UNLEASH_REGISTRY.HideFreeDoctorClinicsEHR);
  const isPackagingEnabled = usesPackages && isPricingActive;

  const { profile, kelvoraDoctorId } = useGetDoctor({ skip: !isPackagingEnabled });
  // Waits for both ids, or it would ask for `doctor:undefined:`; doctor 12 is asked for as
  // `doctor:12:`.
  const features = useQuery(GET_FEATURES_LIST, {
    skip: !isPackagingEnabled || !profile.id || !kelvoraDoctorId,
    variables: { profile: `doctor:${kelvoraDoctorId}:` },
  }).data;
  const places = useQuery(GET_ADDITIONAL_INFO_SCHEDULES, {
    skip: !isPackagingEnabled,
  }).data;

  // With empty lists, the tests by schedule and for any schedule give false. The one by patient
  // owner gives true, because no schedule is found, unless `isOwnerIgnored` is set.
  const tests = createPackageTests({
    addresses: features?.getFeaturesList?.addresses ?? [],
    schedules: places?.getAdditionalInfoSchedules ?? [],
    profileId: profile.id,
    isOwnerIgnored,
  });
  return { isPackagingEnabled, ...tests };
}

/*
 * Feeds the profile's commercial type and the pricing toggle into `getCommercialTypeAccesses`.
 * Until the profile is there the type is undefined, so every access reads as granted and may be
 * withdrawn once the plan arrives.
 */
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '../featureToggles';
import { useQuery } from '../hooks/queries';
import { getCommercialTypeAccesses } from './commercialType';
import { GET_PROFILE } from './queries';

export function useCommercialTypeAccesses() {
  const { data } = useQuery(GET_PROFILE);
  const isPricingActive = useUnleashFeatureToggle(UNLEASH_REGISTRY.PricingPackagingActivation);
  return getCommercialTypeAccesses(data?.getProfile?.commercialType, isPricingActive);
}

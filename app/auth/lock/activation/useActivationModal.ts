import { useAtomValue } from 'jotai';

import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/core/featureToggles';

import { securityEnabledAtom, showSecurityActivationModalAtom } from '../flags';

/** Whether to offer the lock now. */
export function useActivationModal() {
  const isSecurityEnabled = useAtomValue(securityEnabledAtom);
  const isOfferDue = useAtomValue(showSecurityActivationModalAtom);
  const isAvailable = useUnleashFeatureToggle(UNLEASH_REGISTRY.ShouldShowSecurityFeatureDapp);
  return { shouldShowActivationModal: !isSecurityEnabled && isOfferDue && isAvailable };
}

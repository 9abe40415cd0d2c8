/*
 * Answers the same question as isLockOfferDue, but through hooks, so the answer follows changes
 * while a component is mounted.
 */
import { useAtomValue } from 'jotai';
import { securityEnabledAtom, showSecurityActivationModalAtom } from '@/core/session/lockFlags';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';

/** Whether to offer the lock now. */
export function useActivationModal() {
  const isSecurityEnabled = useAtomValue(securityEnabledAtom);
  const isOfferDue = useAtomValue(showSecurityActivationModalAtom);
  // Read into a variable first, because a hook inside the && chain could be skipped on some
  // renders.
  const isAvailable = useUnleashFeatureToggle(UNLEASH_REGISTRY.ShouldShowSecurityFeatureDapp);
  return { shouldShowActivationModal: !isSecurityEnabled && isOfferDue && isAvailable };
}

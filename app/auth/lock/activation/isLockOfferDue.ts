import {
  getIsSecurityEnabled,
  getShouldShowSecurityActivationModal,
} from '@/core/session/lockFlags';
import { isUnleashFeatureToggleActive, UNLEASH_REGISTRY } from '@/store/featureToggles';

/** Whether to offer the lock now. */
export const isLockOfferDue = async () =>
  !(await getIsSecurityEnabled()) &&
  (await getShouldShowSecurityActivationModal()) &&
  isUnleashFeatureToggleActive(UNLEASH_REGISTRY.ShouldShowSecurityFeatureDapp);

import { FB_REMOTE_CONFIG_REGISTRY, useRemoteConfig } from '@/core/remoteConfig';

import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '../featureToggles';
import { useQuery } from '../hooks/queries';
import { PAYMENTS_PROFILE } from './queries';

/** Whether the practice's payment account is open, or could be. */
export function usePaymentsAccess() {
  // The one toggle that the remote configuration can switch off.
  const areTogglesOn = useRemoteConfig(FB_REMOTE_CONFIG_REGISTRY.hasUnleashFeatureTogglesEnabled);
  const isEnabled = useUnleashFeatureToggle(UNLEASH_REGISTRY.IsMobilePaymentsOnboardingEnabled);
  const answer = useQuery(PAYMENTS_PROFILE);
  const profile = answer.data?.PaymentsProfile;
  const flow = profile?.marketplacePaymentAccountMobileFlow ?? [];
  const isInvited = profile?.marketplacePaymentAccountCanOnboard;
  return {
    /** Without one, nobody knows. */
    answer,
    canConfigurePayments:
      profile?.accountType !== 'none' && isInvited === false && flow.includes('account_onboarded'),
    canOpenAccount:
      areTogglesOn === true &&
      isEnabled &&
      ((isInvited === true && flow.includes('account_not_onboarded')) ||
        flow.includes('account_pending')),
  };
}

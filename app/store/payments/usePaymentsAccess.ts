import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '../featureToggles';
import { useQuery } from '../hooks/queries';
import { PAYMENTS_PROFILE } from './queries';

/** Whether the practice's payment account is open, or could be. */
export function usePaymentsAccess() {
  const canOnboard = useUnleashFeatureToggle(UNLEASH_REGISTRY.IsMobilePaymentsOnboardingEnabled);
  const profile = useQuery(PAYMENTS_PROFILE).data?.PaymentsProfile;
  const flow = profile?.marketplacePaymentAccountMobileFlow ?? [];
  const isInvited = profile?.marketplacePaymentAccountCanOnboard;
  const { accountType } = profile ?? {};
  return {
    canConfigurePayments:
      Boolean(accountType && accountType !== 'none') &&
      isInvited === false &&
      flow.includes('account_onboarded'),
    canOpenAccount:
      canOnboard &&
      ((isInvited === true && flow.includes('account_not_onboarded')) ||
        flow.includes('account_pending')),
  };
}

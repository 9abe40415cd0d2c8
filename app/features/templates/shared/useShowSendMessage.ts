import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { useProfileAccesses } from '@/store/user/useProfileAccesses';

/** Messages reach a patient by phone, and only where the account has the messages. */
export function useShowSendMessage(patient?: { phone?: string | null } | null) {
  const { hasAccessToMessages } = useProfileAccesses();
  const isIntegratedWithPhone = useUnleashFeatureToggle(
    UNLEASH_REGISTRY.DoctorIntegratedWithQvPhone,
  );
  return Boolean(patient?.phone) && hasAccessToMessages && !isIntegratedWithPhone;
}

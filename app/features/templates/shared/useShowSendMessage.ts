import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import type { Nullable } from '@/store/nullable';
import { useProfileAccesses } from '@/store/user/useProfileAccesses';

type Patient = Partial<Nullable<{ phone: string; deleted: boolean }>>;

/** Messages reach a patient by phone, and only where the account has the messages. */
export function useShowSendMessage(patient: Patient | null) {
  const { hasAccessToMessages } = useProfileAccesses();
  const isIntegratedWithPhone = useUnleashFeatureToggle(
    UNLEASH_REGISTRY.DoctorIntegratedWithQvPhone,
  );
  const canBeReached = Boolean(patient?.phone) && !patient?.deleted;
  return canBeReached && hasAccessToMessages && !isIntegratedWithPhone;
}

/*
 * Combines a feature toggle, the user's type and their access rights into one yes or no for the
 * reply checkbox.
 */
import { isSecretaryUserTypeCode } from '@/core/session/userTypes';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { useGetDoctor } from '@/store/user/useGetDoctor';
import { useProfileAccesses } from '@/store/user/useProfileAccesses';
import { usePublicPractitioner } from '@/store/user/usePublicPractitioner';

/** Who may keep a patient from writing: doctors, and secretaries with access to the messages. */
export function useShowCanReplyToChatCheckbox(): boolean {
  const hasRequests = useUnleashFeatureToggle(UNLEASH_REGISTRY.ShowRequestFeature);
  const { isPublicPractitioner, isUserDoctorType } = usePublicPractitioner();
  const { userTypeId, isSecretaryOfPublicPractitioner } = useGetDoctor().profile;
  const { hasAccessToMessages } = useProfileAccesses();

  // Public practitioners pass without the toggle; other doctors need it.
  if (isPublicPractitioner || (hasRequests && isUserDoctorType)) return true;
  // Comparing with true turns an undefined flag into false. Being a secretary is not enough:
  // access to the messages is required as well.
  const isSecretary =
    (hasRequests && isSecretaryUserTypeCode(userTypeId)) ||
    isSecretaryOfPublicPractitioner === true;
  return isSecretary && hasAccessToMessages;
}

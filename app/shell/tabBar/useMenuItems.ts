/*
 * Turns the profile's accesses and a feature toggle into the list of visible tabs.
 */
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { useProfileAccesses } from '@/store/user/useProfileAccesses';

import { getMenuItems } from './menuItems';

/** The tabs that the account may open. */
export function useMenuItems() {
  const { hasAccessToMessages, hasAccessToPatients, loading } = useProfileAccesses();
  const isIntegratedWithPhone = useUnleashFeatureToggle(
    UNLEASH_REGISTRY.DoctorIntegratedWithQvPhone,
  );
  // The phone integration overrides the access to messages: true && !true is false, so that tab is
  // marked hidden and filtered out below.
  const items = getMenuItems({
    hasAccessToMessages: hasAccessToMessages && !isIntegratedWithPhone,
    hasAccessToPatients,
  });
  return { items: items.filter(({ hidden }) => !hidden), isLoading: loading };
}

/*
 * Reads one toggle, through a hook or through a promise. Both ways send the same query with the
 * same variables and leave the choice between answer and default to pickToggle.
 */
import { clientInstance } from '@/core/clientInstance';
import { useQuery } from '@/store/hooks/queries';

import { pickToggle, query, variables } from './query';
import type { FeatureToggle } from './registry';

export { type FeatureToggle, UNLEASH_REGISTRY } from './registry';

/** For screens: `useUnleashFeatureToggle(UNLEASH_REGISTRY.DisplayEhr)`. */
export const useUnleashFeatureToggle = (toggle: FeatureToggle) =>
  pickToggle(useQuery(query, { variables }).data, toggle);

/** For code outside screens. Rejects when the server can't be asked. */
export async function isUnleashFeatureToggleActive(toggle: FeatureToggle): Promise<boolean> {
  const client = clientInstance.instance;
  // Before a client exists nothing is sent, and the default is the answer.
  if (!client) return toggle.defaultValue;
  return pickToggle((await client.query({ query, variables })).data, toggle);
}

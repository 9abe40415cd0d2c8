/*
 * Works in two steps behind a feature toggle: the fetched record is boiled down to one flag that
 * is sent to the store, and the badge is then read from the separate status query.
 */
import { useOnChange } from '@/core/effects';
import { useMutation, useQuery } from '@/store';
import { UNLEASH_REGISTRY, useUnleashFeatureToggle } from '@/store/featureToggles';
import { UPDATE_QV_WRAPPED_STATUS } from '@/store/user/mutations';
import { GET_QV_WRAPPED, GET_QV_WRAPPED_STATUS } from '@/store/user/queries';

/** On until the user has seen the year in review, if there is one. */
export function useQvWrapped() {
  const isEnabled = useUnleashFeatureToggle(UNLEASH_REGISTRY.KelvoraWrapped);
  const { data, loading } = useQuery(GET_QV_WRAPPED, { skip: !isEnabled });
  const status = useQuery(GET_QV_WRAPPED_STATUS, {
    skip: !isEnabled,
  }).data;
  const { action: updateStatus } = useMutation(UPDATE_QV_WRAPPED_STATUS);

  const record = data?.qvWrapped;
  useOnChange(loading, () => {
    if (loading || !record) return;
    // The type name is a non-empty string and would count as content. Without it, a record of only
    // zeros and nulls gives hasQvWrapped false.
    const { __typename, ...values } = record as typeof record & { __typename?: string };
    updateStatus({ variables: { hasQvWrapped: Object.values(values).some(Boolean) } });
  });

  return {
    shouldShowQvWrappedBadge: Boolean(
      isEnabled && !loading && status?.hasQvWrapped && !status.qvWrappedShown,
    ),
  };
}

/*
 * Tells for each known add-on whether it is activated, all from one query.
 */
import { useQuery } from '../hooks/queries';
import { GET_EXTRA_FEATURES } from './queries';

/** The add-ons that an account can activate. */
export const EXTRA_FEATURES = {
  AI_ASSISTANT: 'zovidud-ezavora',
  CHECKIN: 'checkin',
  VOUCHER: 'voucher',
  QUOTES: 'quotes',
} as const;

type ExtraFeatureId = (typeof EXTRA_FEATURES)[keyof typeof EXTRA_FEATURES];

export function useCheckFeatureActivation() {
  const answer = useQuery(GET_EXTRA_FEATURES);
  // No data yet, an absent feature and a null flag all read as false, so check isLoading before
  // taking false as an answer.
  const isActivated = (id: ExtraFeatureId) =>
    Boolean(answer.data?.extraFeatures?.find((feature) => feature.id === id)?.isActivated);
  const activationStatus = Object.fromEntries(
    Object.values(EXTRA_FEATURES).map((id) => [id, isActivated(id)]),
  ) as Record<ExtraFeatureId, boolean>;
  return { answer, isLoading: answer.loading, activationStatus };
}

import type { WatchQueryFetchPolicy } from '@apollo/client';

import { useQuery } from '../hooks/queries';
import { useGetDoctor } from '../user/useGetDoctor';
import { GET_SCHEDULES } from './queries';

/** The acting doctor's schedules; none until they have loaded. */
export function useGetSchedules(fetchPolicy: WatchQueryFetchPolicy = 'cache-and-network') {
  const { doctorId } = useGetDoctor();
  const { data, loading, error } = useQuery(GET_SCHEDULES, {
    fetchPolicy,
    skip: !doctorId,
    variables: { doctorId: doctorId ?? 0 },
  });
  return { schedules: data?.schedules ?? undefined, loading, error, doctorId };
}

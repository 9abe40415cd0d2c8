import { useQuery } from '../hooks/queries';
import { useGetDoctor } from '../user/useGetDoctor';
import { GET_SCHEDULES } from './queries';

/** The acting doctor's schedules; none until they have loaded. */
export function useGetSchedules() {
  const { doctorId } = useGetDoctor();
  const { data, loading, error } = useQuery(GET_SCHEDULES, {
    skip: !doctorId,
    variables: { doctorId: doctorId ?? 0 },
  });
  return { schedules: data?.schedules ?? undefined, loading, error, doctorId };
}

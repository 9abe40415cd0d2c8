import { useFetched } from '@/components/fetched/useFetched';
import { GET_SCHEDULES_FOR_BOOKING } from '@/store/schedules/queries';
import { useGetDoctor } from '@/store/user/useGetDoctor';

/** The acting doctor's schedules: the user may book for colleagues too, but not from this form. */
export function useBookableSchedules() {
  const doctor = useGetDoctor();
  const { doctorId } = doctor;
  return useFetched(GET_SCHEDULES_FOR_BOOKING, {
    skip: !doctorId,
    needs: doctor,
    select: (data) => data.schedulesForBooking?.filter(({ userId }) => userId === doctorId),
  });
}

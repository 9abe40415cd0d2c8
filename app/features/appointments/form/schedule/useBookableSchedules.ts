import { useFetched } from '@/components/fetched/useFetched';
import { GET_SCHEDULE, GET_SCHEDULES_FOR_BOOKING } from '@/store/schedules/queries';
import type { ScheduleDetails, ScheduleForBooking } from '@/store/schedules/types';
import { useGetDoctor } from '@/store/user/useGetDoctor';

/** What this leaves out concerns new visits alone. */
function toBookable({ colorSchemas, ...details }: ScheduleDetails) {
  const known: Partial<ScheduleForBooking> = { ...details, colorSchemaId: colorSchemas?.id };
  return known as ScheduleForBooking;
}

/**
 * The schedules of the doctor who is to see the patient: for a new visit the acting one. An existing visit stays
 * with its own doctor, also for a secretary who acts for another one just now: the list then lacks its schedule.
 */
export function useBookableSchedules(ownId?: number) {
  const doctor = useGetDoctor();
  const all = useFetched(GET_SCHEDULES_FOR_BOOKING, {
    skip: !doctor.doctorId,
    needs: doctor,
    select: (data) => data.schedulesForBooking,
  });
  const listed = all.data?.find(({ id }) => id === ownId);
  const isUnlisted = Boolean(ownId && all.data && !listed);
  const unlisted = useFetched(GET_SCHEDULE, {
    variables: { scheduleId: ownId ?? 0 },
    skip: !isUnlisted,
    select: ({ getSchedule }) => (getSchedule ? toBookable(getSchedule) : undefined),
  });
  const own = listed ?? unlisted.data;
  const doctorId = own?.userId ?? doctor.doctorId;
  const schedules = (all.data ?? []).filter(({ userId }) => userId === doctorId);
  return {
    schedules: own && !listed ? [own, ...schedules] : schedules,
    /** What is still missing, as `FetchedView` draws it. */
    awaited: [all, ...(isUnlisted ? [unlisted] : [])].find(({ data }) => !data),
  };
}

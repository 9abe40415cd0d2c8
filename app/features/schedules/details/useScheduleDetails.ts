/*
 * Joins a schedule, its week and its exceptions into one fetched result, and adds the channels if
 * the schedule is virtual.
 */
import { fetchedTogether } from '@/components/fetched/fetchedTogether';
import { useFetched } from '@/components/fetched/useFetched';
import { GET_SCHEDULE, GET_SCHEDULE_EXCEPTIONS } from '@/store/schedules/queries';
import { GET_CHANNELS_BY_SCHEDULE_ID } from '../channels/requests';
import { useScheduleWeek } from '../week/useScheduleWeek';

export function useScheduleDetails(scheduleId: number) {
  const variables = { scheduleId };
  const schedule = useFetched(GET_SCHEDULE, {
    variables,
    select: (data) => data.getSchedule ?? undefined,
  });
  const exceptions = useFetched(GET_SCHEDULE_EXCEPTIONS, {
    variables,
    select: (data) => data.getExceptions ?? undefined,
  });
  const week = useScheduleWeek(scheduleId);
  // False until the schedule has arrived, so the channels' query waits for it and stays skipped
  // for a schedule that isn't virtual.
  const isVirtual = schedule.data?.isVirtual === true;
  const channels = useFetched(GET_CHANNELS_BY_SCHEDULE_ID, {
    variables: { id: scheduleId },
    skip: !isVirtual,
    select: (data) => data.getChannels ?? undefined,
  });
  // A skipped query has no data to contribute, so it is kept out of the join.
  return fetchedTogether({
    schedule,
    week,
    exceptions,
    ...(isVirtual && { channels }),
  });
}

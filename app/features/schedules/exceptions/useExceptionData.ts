import { GET_SCHEDULE_EXCEPTIONS } from '@/store/schedules/queries';
import { GET_SCHEDULE_SERVICES_LIST } from '@/store/services/queries';

import { fetchedTogether } from '../fetchedTogether';
import { useFreshAnswer } from '../useFreshAnswer';
import { useScheduleWeek } from '../week/useScheduleWeek';

/** What a form for the hours of one date needs to know of the schedule. */
export function useExceptionData(scheduleId: number) {
  const variables = { scheduleId };
  const week = useScheduleWeek(scheduleId);
  const exceptions = useFreshAnswer(GET_SCHEDULE_EXCEPTIONS, {
    variables,
    select: (data) => data.getExceptions ?? undefined,
  });
  const services = useFreshAnswer(GET_SCHEDULE_SERVICES_LIST, {
    variables,
    select: (data) => data.getScheduleServicesList?.map(({ id }) => id),
  });
  return fetchedTogether({ week, exceptions, services });
}

export type ExceptionData = NonNullable<ReturnType<typeof useExceptionData>['data']>;

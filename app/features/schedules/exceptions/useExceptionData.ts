import { fetchedTogether } from '@/components/fetched/fetchedTogether';
import { useFreshAnswer } from '@/components/fetched/useFreshAnswer';
import { askNow } from '@/store/askNow';
import { GET_SCHEDULE_EXCEPTIONS } from '@/store/schedules/queries';
import { GET_SCHEDULE_SERVICES_LIST } from '@/store/services/queries';

import { useScheduleWeek } from '../week/useScheduleWeek';
import { getExceptionsForDate } from './byDate';

/** What a form for the hours of one date needs to know of the schedule. */
export function useExceptionData(scheduleId = 0) {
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

/** The hours of a date as the server has them now. */
export async function askForExceptions(scheduleId: number, date: string) {
  const { getExceptions } = await askNow(GET_SCHEDULE_EXCEPTIONS, { scheduleId });
  return getExceptionsForDate(date, getExceptions ?? []);
}

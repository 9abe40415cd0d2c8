/*
 * Fetches what the week form needs, the schedule with its hours and the IDs of its services, and
 * shows the form once both are there. The two answers are joined into one, so the form never
 * starts with only half of them.
 */
import { fetchedTogether } from '@/components/fetched/fetchedTogether';
import { useFreshAnswer } from '@/components/fetched/useFreshAnswer';
import { FetchedForm } from '@/components/saving/FormPage';
import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_WORK_PERIODS_EDIT } from '@/navigation/screens/schedules';
import { GET_SCHEDULES_WITH_CURRENT_WORKPERIOD } from '@/store/schedules/queries';
import { GET_SCHEDULE_SERVICES_LIST } from '@/store/services/queries';

import { WeekForm } from './WeekForm';
import { getDaysOfWeek } from './week';

/** A save replaces the whole week, so there is nothing to edit before it has come. */
export function WorkPeriodsEditScreen({
  scheduleId = 0,
}: ScreenParams[typeof SCREEN_KEY_WORK_PERIODS_EDIT]) {
  const variables = { scheduleId };
  const schedule = useFreshAnswer(GET_SCHEDULES_WITH_CURRENT_WORKPERIOD, {
    variables,
    // Needs both parts: without the work periods the form would start from an empty week, and
    // saving that would wipe the stored hours. A missing name does no such harm and becomes an
    // empty text.
    select: ({ getScheduleSingle, getWorkPeriodSingle }) =>
      getScheduleSingle && getWorkPeriodSingle
        ? { name: getScheduleSingle.name ?? '', week: getDaysOfWeek(getWorkPeriodSingle) }
        : undefined,
  });
  const services = useFreshAnswer(GET_SCHEDULE_SERVICES_LIST, {
    variables,
    // A missing list stays undefined and does not pass for a schedule without services, which
    // gives an empty list.
    select: (data) => data.getScheduleServicesList?.map(({ id }) => id),
  });
  return (
    <FetchedForm title={schedule.data?.name} fetched={fetchedTogether({ schedule, services })}>
      {(data) => <WeekForm scheduleId={scheduleId} {...data.schedule} services={data.services} />}
    </FetchedForm>
  );
}

import type { ScreenParams } from '@/navigation/screens';
import type { SCREEN_KEY_WORK_PERIODS_EDIT } from '@/navigation/screens/schedules';
import { GET_SCHEDULES_WITH_CURRENT_WORKPERIOD } from '@/store/schedules/queries';
import { GET_SCHEDULE_SERVICES_LIST } from '@/store/services/queries';

import { PendingPage } from '../FormPage';
import { fetchedTogether } from '../fetchedTogether';
import { useFreshAnswer } from '../useFreshAnswer';
import { WeekForm } from './WeekForm';
import { getDaysOfWeek, type WeekDay } from './week';

/** A save replaces the whole week, so there is nothing to edit before it has come. */
export function WorkPeriodsEditScreen({
  scheduleId = 0,
  draft,
}: ScreenParams[typeof SCREEN_KEY_WORK_PERIODS_EDIT]) {
  const variables = { scheduleId };
  const schedule = useFreshAnswer(GET_SCHEDULES_WITH_CURRENT_WORKPERIOD, {
    variables,
    select: ({ getScheduleSingle, getWorkPeriodSingle }) =>
      getScheduleSingle && getWorkPeriodSingle
        ? { name: getScheduleSingle.name ?? '', week: getDaysOfWeek(getWorkPeriodSingle) }
        : undefined,
  });
  const services = useFreshAnswer(GET_SCHEDULE_SERVICES_LIST, {
    variables,
    select: (data) => data.getScheduleServicesList?.map(({ id }) => id),
  });
  const fetched = fetchedTogether({ schedule, services });

  if (fetched.status !== 'ready') {
    return <PendingPage title={schedule.data?.name} fetched={fetched} />;
  }
  return (
    <WeekForm
      scheduleId={scheduleId}
      name={fetched.data.schedule.name}
      storedWeek={fetched.data.schedule.week}
      services={fetched.data.services}
      draft={draft as WeekDay[] | undefined}
    />
  );
}

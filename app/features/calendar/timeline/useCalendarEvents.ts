import { useAtom } from 'jotai';

import { useOnChange } from '@/core/effects';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { useQuery } from '@/store';
import { restartOpenQueries } from '@/store/link/openOperations';
import { useGetSchedules } from '@/store/schedules/useGetSchedules';
import { useGetDoctor } from '@/store/user/useGetDoctor';
import { GET_CALENDAR_EVENTS } from '../requests/queries';
import { useSelectedSchedulesIds } from '../requests/useSelectedSchedulesIds';
import { useShownAnswer } from '../requests/useShownAnswer';
import { shouldRefreshAtom } from '../shared/atoms';
import type { DatesRange } from './datesRange';

/** A field of plain data comes as the server sent it. */
const asList = <Entry>(field: Entry[] | null | undefined) => (Array.isArray(field) ? field : []);

/** The events around the selected date; while others load, the last ones stay. */
export function useCalendarEvents({ startDate, endDate }: DatesRange) {
  const doctor = useGetDoctor();
  const schedules = useGetSchedules();
  const selectedSchedules = useSelectedSchedulesIds();
  const [shouldRefresh, setShouldRefresh] = useAtom(shouldRefreshAtom);

  const input = {
    from: startDate,
    to: endDate,
    doctorId: doctor.doctorId ?? 0,
    schedules: selectedSchedules,
  };
  const isReady = Boolean(doctor.doctorId && (schedules.schedules || schedules.error));
  const { data, previousData, error, loading, refetch } = useQuery(GET_CALENDAR_EVENTS, {
    skip: !isReady,
    notifyOnNetworkStatusChange: true,
    variables: { input },
  });
  const { answer, failure } = useShownAnswer(input, isReady, {
    answer: Array.isArray(data?.calendarEvents?.events) ? data.calendarEvents : undefined,
    isAnswered: data !== undefined,
    error,
  });

  const refresh = () => (isReady ? refetch() : doctor.refetch()).catch(() => undefined);

  useOnChange(shouldRefresh, () => {
    if (!shouldRefresh) return;
    setShouldRefresh(false);
    // What is still on its way may have been answered before the change.
    restartOpenQueries('getCalendarEvents');
    refresh();
  });

  useOnChange(error, () => {
    // Without a word, what the device has kept would pass for the present state.
    if (error && answer) tellNetworkFailure(error);
  });

  const { events, unavailableHours, workPeriods } = answer ?? previousData?.calendarEvents ?? {};
  return {
    loading,
    failure: loading ? undefined : failure,
    refresh,
    events: asList(events),
    unavailableHours: asList(unavailableHours),
    workPeriods: asList(workPeriods),
  };
}

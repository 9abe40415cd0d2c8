import { useAtom } from 'jotai';
import { useEffect } from 'react';

import { useQuery } from '@/store';
import { useGetSchedules } from '@/store/schedules/useGetSchedules';

import { GET_CALENDAR_EVENTS } from '../requests/queries';
import { useSelectedSchedulesIds } from '../requests/useSelectedSchedulesIds';
import { shouldRefreshAtom } from '../state/atoms';
import { tellNetworkFailure } from '../state/networkFailure';
import type { DatesRange } from './datesRange';

/** A field of plain data comes as the server sent it. */
const asList = <Entry>(field: Entry[] | null | undefined) => (Array.isArray(field) ? field : []);

/** The events around the selected date; while others load, or can't, the last ones stay. */
export function useCalendarEvents({ startDate, endDate }: DatesRange) {
  const { doctorId, schedules } = useGetSchedules();
  const selectedSchedules = useSelectedSchedulesIds();
  const [shouldRefresh, setShouldRefresh] = useAtom(shouldRefreshAtom);

  const { data, previousData, loading, refetch } = useQuery(GET_CALENDAR_EVENTS, {
    skip: !doctorId || !schedules,
    notifyOnNetworkStatusChange: true,
    variables: {
      input: {
        from: startDate,
        to: endDate,
        doctorId: doctorId ?? 0,
        schedules: selectedSchedules,
      },
    },
  });

  useEffect(() => {
    if (!shouldRefresh) return;
    setShouldRefresh(false);
    refetch().catch(tellNetworkFailure);
  }, [shouldRefresh, setShouldRefresh, refetch]);

  const { events, unavailableHours, workPeriods } = (data ?? previousData)?.calendarEvents ?? {};
  return {
    loading,
    events: asList(events),
    unavailableHours: asList(unavailableHours),
    workPeriods: asList(workPeriods),
  };
}

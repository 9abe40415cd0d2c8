/*
 * Asks for the calendar's events in a range of dates, for the doctor and the selected schedules,
 * and hands them out as lists that may be empty but not null. The request waits for the doctor and
 * the schedules. Its answer is checked before use, and the previous one steps in where there is
 * none to show.
 */
import { useRequest } from '@/components/fetched/useFetched';
import { useOutcome } from '@/components/fetched/useOutcome';
import { useGetSchedules } from '@/store/schedules/useGetSchedules';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import { GET_CALENDAR_EVENTS } from '../requests/queries';
import { useSelectedSchedulesIds } from '../requests/useSelectedSchedulesIds';
import type { DatesRange } from './datesRange';

/** A field of plain data comes as the server sent it. */
const asList = <Entry>(field: Entry[] | null | undefined) => (Array.isArray(field) ? field : []);

/** The events around the selected date; while others load, the last ones stay. */
export function useCalendarEvents({ startDate, endDate }: DatesRange) {
  const doctor = useGetDoctor();
  const schedules = useGetSchedules();
  const selectedSchedules = useSelectedSchedulesIds();

  const input = {
    from: startDate,
    to: endDate,
    doctorId: doctor.doctorId ?? 0,
    schedules: selectedSchedules,
  };
  // Schedules that failed to load count as ready too, or the events would wait for them in vain.
  const isReady = Boolean(doctor.doctorId && (schedules.schedules || schedules.error));
  const { outcome, query } = useRequest(GET_CALENDAR_EVENTS, {
    variables: { input },
    skip: !isReady,
    needs: { ...doctor, loading: doctor.loading || Boolean(doctor.doctorId) },
  });
  const calendar = useOutcome(outcome, {
    question: input,
    // An answer without a list of events is no data, so the fallback below applies.
    select: ({ calendarEvents }) =>
      Array.isArray(calendarEvents?.events) ? calendarEvents : undefined,
  });

  const { events, unavailableHours, workPeriods } =
    calendar.data ?? query.previousData?.calendarEvents ?? {};
  return {
    loading: query.loading,
    failure: calendar.status === 'failed' ? calendar.failure : undefined,
    refresh: calendar.refresh,
    events: asList(events),
    unavailableHours: asList(unavailableHours),
    workPeriods: asList(workPeriods),
  };
}

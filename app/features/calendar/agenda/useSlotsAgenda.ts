import { useAtom, useAtomValue } from 'jotai';
import { useState } from 'react';
import { endOfDay, firstDay, getISOString, lastDay, startOfDay } from '@/core/dates';
import { useOnChange } from '@/core/effects';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { useQuery } from '@/store';
import { useGetColorSchemas } from '@/store/colorSchemas';
import { restartOpenQueries } from '@/store/link/openOperations';
import { useGetDoctor } from '@/store/user/useGetDoctor';
import { GET_SLOTS_AGENDA } from '../requests/queries';
import type { SlotsAgenda, SlotsAgendaRequest } from '../requests/types';
import { useSelectedSchedulesIds } from '../requests/useSelectedSchedulesIds';
import { useShownAnswer } from '../requests/useShownAnswer';
import { selectedDateAtom, shouldRefreshAtom } from '../shared/atoms';
import { type AgendaRows, dropDayRows, getSelectedDateIndex, getTodayIndex } from './agendaRows';

const NO_ROWS: AgendaRows = { items: [], dayIndexes: [] };

interface AgendaOptions {
  /** Only what is taken, without day rows. */
  showAllEvents?: boolean;
  showOnlyOneDay?: boolean;
}

/** An empty agenda says that working hours are missing; an answer without any rows doesn't. */
const isAgenda = (answer: SlotsAgenda | null | undefined) => Array.isArray(answer?.items);

const toRows = ({ items, dayIndexes }: SlotsAgenda, showAllEvents: boolean): AgendaRows =>
  showAllEvents
    ? dropDayRows(items ?? [])
    : { items: items ?? [], dayIndexes: Array.isArray(dayIndexes) ? dayIndexes : [] };

function useAgendaInput({ showAllEvents = false, showOnlyOneDay = false }: AgendaOptions) {
  const doctor = useGetDoctor();
  const { doctorId } = doctor;
  const selectedSchedules = useSelectedSchedulesIds();
  const selectedDate = useAtomValue(selectedDateAtom);

  const input: SlotsAgendaRequest = {
    from: getISOString({
      date: showOnlyOneDay ? startOfDay(selectedDate) : firstDay(selectedDate),
    }),
    to: getISOString({ date: showOnlyOneDay ? endOfDay(selectedDate) : lastDay(selectedDate) }),
    doctorId: doctorId ?? 0,
    schedules: selectedSchedules,
    onlyBusySlots: showAllEvents,
  };
  return { input, isReady: Boolean(doctorId), doctor };
}

export function useSlotsAgenda(options: AgendaOptions = {}) {
  const { showAllEvents = false } = options;
  const { input, isReady, doctor } = useAgendaInput(options);
  // Asked for together with the rows, which don't wait for them.
  const colorSchemas = useGetColorSchemas();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [shouldRefresh, setShouldRefresh] = useAtom(shouldRefreshAtom);
  const selectedDate = useAtomValue(selectedDateAtom);

  const { data, error, refetch } = useQuery(GET_SLOTS_AGENDA, {
    skip: !isReady,
    variables: { input },
  });
  const { answer: agenda, failure } = useShownAnswer(input, isReady, {
    answer: isAgenda(data?.slotsAgenda) ? data?.slotsAgenda : undefined,
    isAnswered: data !== undefined,
    error,
  });

  /** Silent: after a change, whose place shows its own spinner. */
  async function refetchAgenda(isSilent = false) {
    if (!isSilent) setIsRefreshing(true);
    // What is still on its way may have been answered before the change.
    else restartOpenQueries('getSlotsAgenda');
    try {
      await (isReady ? refetch() : doctor.refetch());
    } catch (reason) {
      tellNetworkFailure(reason);
    } finally {
      if (!isSilent) setIsRefreshing(false);
    }
  }

  useOnChange(shouldRefresh, () => {
    if (!shouldRefresh) return;
    setShouldRefresh(false);
    if (isReady) refetchAgenda(true);
  });

  const rows = agenda ? toRows(agenda, showAllEvents) : NO_ROWS;
  return {
    ...rows,
    todayIndex: getTodayIndex(rows),
    selectedDayIndex: getSelectedDateIndex({ selectedDate, ...rows }),
    colorSchemas,
    loading: !agenda && !failure,
    /** Why there is nothing to show. */
    failure,
    isRefreshing,
    refetchAgenda,
  };
}

export type SlotsAgendaState = ReturnType<typeof useSlotsAgenda>;

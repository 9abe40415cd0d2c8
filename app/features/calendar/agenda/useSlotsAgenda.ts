/*
 * Fetches the agenda for the selected date and prepares it for the list. useAgendaInput builds the
 * request from the doctor, the chosen schedules and selectedDateAtom; the answer passes through
 * isAgenda and toRows, and the positions of today and of the selected day are then looked up in
 * the finished rows. That order matters, because dropping day rows shifts the indexes.
 */
import { useAtomValue } from 'jotai';

import { useRequest } from '@/components/fetched/useFetched';
import { useOutcome } from '@/components/fetched/useOutcome';
import { endOfDay, firstDay, getISOString, lastDay, startOfDay } from '@/core/dates';
import { useGetColorSchemas } from '@/store/colorSchemas';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import { GET_SLOTS_AGENDA } from '../requests/queries';
import type { SlotsAgenda, SlotsAgendaRequest } from '../requests/types';
import { useSelectedSchedulesIds } from '../requests/useSelectedSchedulesIds';
import { selectedDateAtom } from '../shared/atoms';
import { type AgendaRows, dropDayRows, getSelectedDateIndex, getTodayIndex } from './agendaRows';

/**
 * One shared object, so items stays the same array between drawings while there is no data, and
 * effects that depend on it don't run again.
 */
const NO_ROWS: AgendaRows = { items: [], dayIndexes: [] };

interface AgendaOptions {
  /** Only what is taken, without day rows. */
  showAllEvents?: boolean;
  showOnlyOneDay?: boolean;
}

/** An empty agenda says that working hours are missing; an answer without any rows doesn't. */
const isAgenda = (answer: SlotsAgenda | null): answer is SlotsAgenda =>
  Array.isArray(answer?.items);

const toRows = ({ items, dayIndexes }: SlotsAgenda, showAllEvents: boolean): AgendaRows =>
  showAllEvents
    ? dropDayRows(items ?? [])
    : { items: items ?? [], dayIndexes: Array.isArray(dayIndexes) ? dayIndexes : [] };

/**
 * The range covers the selected date's whole week, or with showOnlyOneDay that day from start to
 * end. In the week form another day of the same week gives the same from and to.
 */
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
  // The 0 above only satisfies the request's type: without a doctorId isReady is false and the
  // request is skipped.
  return { input, isReady: Boolean(doctorId), doctor };
}

export function useSlotsAgenda(options: AgendaOptions = {}) {
  const { showAllEvents = false } = options;
  const { input, isReady, doctor } = useAgendaInput(options);
  // Asked for together with the rows, which don't wait for them.
  const colorSchemas = useGetColorSchemas();
  const selectedDate = useAtomValue(selectedDateAtom);

  // showAllEvents acts twice, as onlyBusySlots in the input and as the removal of day rows in
  // toRows; both come from the same option and have to agree.
  const { outcome } = useRequest(GET_SLOTS_AGENDA, {
    variables: { input },
    skip: !isReady,
    needs: doctor,
  });
  const agenda = useOutcome(outcome, {
    question: input,
    // An answer whose items is not an array gives undefined rather than zero rows, which keeps it
    // apart from an agenda that is truly empty.
    select: ({ slotsAgenda }) =>
      isAgenda(slotsAgenda) ? toRows(slotsAgenda, showAllEvents) : undefined,
    // Counts the rows as select left them: a week of nothing but day rows is empty with
    // showAllEvents, while otherwise the day rows themselves count.
    isEmpty: ({ items }) => items.length === 0,
  });

  // Before there is data both indexes below come out as -1.
  const rows = agenda.data ?? NO_ROWS;
  return {
    ...rows,
    agenda,
    todayIndex: getTodayIndex(rows),
    selectedDayIndex: getSelectedDateIndex({ selectedDate, ...rows }),
    colorSchemas,
    isRefreshing: agenda.isRefreshing,
  };
}

/**
 * Derived from the hook, so a field added to its result reaches the list's props without a second
 * declaration.
 */
export type SlotsAgendaState = ReturnType<typeof useSlotsAgenda>;

import { useAtomValue } from 'jotai';

import { useGetSchedules } from '@/store/schedules/useGetSchedules';

import { excludedSchedulesAtom } from '../shared/atoms';

/** The schedules to ask for; an empty list means all. */
export function useSelectedSchedulesIds(): number[] {
  const { schedules } = useGetSchedules();
  const excluded = useAtomValue(excludedSchedulesAtom);
  if (!schedules?.some(({ id }) => excluded.includes(id))) return [];
  return schedules.map(({ id }) => id).filter((id) => !excluded.includes(id));
}

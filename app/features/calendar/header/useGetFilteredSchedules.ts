/*
 * Derives the calendar's filter from a shared list of excluded schedule ids. Because exclusions
 * are stored, a schedule that the list doesn't name is shown, a newly added one included.
 */
import { useAtom } from 'jotai';

import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import type { Schedule } from '@/store/schedules/types';

import { excludedSchedulesAtom } from '../shared/atoms';

const LABEL = 'doctor_app_calendar_menu_label_calendars_displayed';

/** Which schedules the calendar shows; the last one shown can't be hidden. */
export function useGetFilteredSchedules(schedules: readonly Schedule[] = []) {
  const [excluded, setExcluded] = useAtom(excludedSchedulesAtom);
  const isShown = (id: number) => !excluded.includes(id);
  // Counts only the given schedules, so an excluded id that belongs to none of them changes
  // nothing. With three schedules and one of them excluded, the text ends in 2/3.
  const shownCount = schedules.filter(({ id }) => isShown(id)).length;

  const filteredSchedules = schedules.map(({ id, displayName, name, colorSchemas }) => ({
    id,
    displayName: displayName || name || '',
    colorSchemas: { baseColor: colorSchemas?.baseColor },
    value: isShown(id),
    disabled: isShown(id) && shownCount === 1,
  }));

  function onValueChange(id: number, shouldShow: boolean) {
    trackEvent('dappAgenda', 'calendarFilter');
    // Works from the atom's latest list, not this render's, so two quick presses can't hide the
    // last two schedules. With schedules 1 and 2 and `hidden` at [2], hiding 1 leaves [2].
    setExcluded((hidden) => {
      const others = hidden.filter((other) => other !== id);
      if (shouldShow) return others;
      const isLastShown = schedules.every((other) => other.id === id || hidden.includes(other.id));
      return isLastShown ? hidden : [...others, id];
    });
  }

  const isFiltered = shownCount < schedules.length;
  return {
    filteredSchedules,
    onValueChange,
    removeFilters: () => setExcluded([]),
    filterText: isFiltered ? `${loc.t(LABEL)} ${shownCount}/${schedules.length}` : '',
  };
}

export type FilteredSchedule = ReturnType<
  typeof useGetFilteredSchedules
>['filteredSchedules'][number];

/*
 * Gathers what the calendar's header shows and does from shared atoms, the window's width and the
 * schedules filter. The selected date lives in an atom, so a date confirmed here reaches its other
 * readers; only the picker's visibility is local state.
 */
import { useAtom, useAtomValue } from 'jotai';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { newDate } from '@/core/dates';
import { layout } from '@/design-system/spacing';
import { useGetSchedules } from '@/store/schedules/useGetSchedules';

import { calendarSettingsAtom, selectedDateAtom, showPresent } from '../shared/atoms';
import { isListView } from '../shared/constants';
import { GRID_BOUNDS } from '../timeline/datesRange';
import { getCalendarHeaderTitle } from './headerTitle';
import { getIsTodayInView } from './todayInView';
import { useGetFilteredSchedules } from './useGetFilteredSchedules';

export function useCalendarHeader({ onRefresh }: { onRefresh: () => void }) {
  const [selectedDate, setSelectedDate] = useAtom(selectedDateAtom);
  const { selectedCalendar } = useAtomValue(calendarSettingsAtom);
  const [isDatePickerVisible, setIsDatePickerVisible] = useState(false);
  const { width } = useWindowDimensions();
  const { filterText } = useGetFilteredSchedules(useGetSchedules().schedules);

  /** The first press moves to today, the next one fetches anew. */
  function onPressToday() {
    // `selectedDate` is this render's value, so the answer tells of the view before `showPresent`
    // moves it. In the day view on yesterday, the first press only moves; the next, with today
    // shown, also refreshes.
    const isTodayInView = getIsTodayInView(selectedCalendar, selectedDate);
    showPresent();
    if (isTodayInView) onRefresh();
  }

  function onConfirmDate(date: Date) {
    setIsDatePickerVisible(false);
    setSelectedDate(date);
  }

  // For a list view `dateBounds` is undefined, and spreading that into the picker adds no props,
  // so such views set no limits.
  return {
    isWide: width >= layout.lg,
    title: getCalendarHeaderTitle(selectedDate, width),
    filterText,
    date: newDate(selectedDate).toDate(),
    dateBounds: isListView(selectedCalendar) ? undefined : GRID_BOUNDS,
    isDatePickerVisible,
    openDatePicker: () => setIsDatePickerVisible(true),
    closeDatePicker: () => setIsDatePickerVisible(false),
    onPressToday,
    onConfirmDate,
  };
}

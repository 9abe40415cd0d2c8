import type { CalendarKitHandle } from '@howljs/calendar-kit';
import { useAtom, useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';

import { addDays, type DateInput, firstDay, getISOString, newDate, startOfDay } from '@/core/dates';

import { openTimelineEvent } from '../openDetails';
import type { TimelineEvent } from '../requests/types';
import {
  calendarSettingsAtom,
  lastEventAtom,
  presentHourAtom,
  selectedDateAtom,
  setLastEvent,
} from '../shared/atoms';
import { VIEW_MODES, type ViewMode } from '../shared/constants';
import { coversDate, getDatesRange, isInView, toGridDate } from './datesRange';
import { toGridEvents, toUnavailableHours } from './gridData';
import { getHoursFromWPDate } from './newAppointment';
import { useCalendarEvents } from './useCalendarEvents';
import { usePlaceholder } from './usePlaceholder';

/** In ms: of several swipes in a row only the last one asks for events. */
const SWIPES_APART = 300;
/** The grid opens with some of what came before in view. */
const HOURS_BEFORE_NOW = 1.5;

/** The stored view, but for the five-day week. */
function useViewMode(): ViewMode {
  const { selectedCalendar, showWorkWeek } = useAtomValue(calendarSettingsAtom);
  const isWorkWeek = selectedCalendar === VIEW_MODES.WEEK && showWorkWeek;
  return isWorkWeek ? VIEW_MODES.WORK_WEEK : selectedCalendar;
}

const hourOf = (date: DateInput) => getHoursFromWPDate(getISOString({ date }))[1];
const presentHour = (earliest = 0) => Math.max(hourOf(new Date()) - HOURS_BEFORE_NOW, earliest);

export function useTimeline() {
  const grid = useRef<CalendarKitHandle>(null);
  const viewMode = useViewMode();
  const [settings, setSettings] = useAtom(calendarSettingsAtom);
  const [chosenDate, setSelectedDate] = useAtom(selectedDateAtom);
  const selectedDate = toGridDate(chosenDate);
  const lastEvent = useAtomValue(lastEventAtom);
  const present = useAtomValue(presentHourAtom);
  const [calendarWidth, setCalendarWidth] = useState(0);
  const [range, setRange] = useState(() => getDatesRange(selectedDate));
  /** The date that the grid itself reported last: it needs no telling. */
  const shownDate = useRef<DateInput>(selectedDate);

  const calendar = useCalendarEvents(range);
  const { events, unavailableHours, workPeriods, loading } = calendar;
  const { placeholder, setPlaceholder, placeAt, openForm } = usePlaceholder(workPeriods);

  useEffect(() => {
    if (coversDate(range, selectedDate, viewMode)) return;
    const timer = setTimeout(() => setRange(getDatesRange(selectedDate)), SWIPES_APART);
    return () => clearTimeout(timer);
  }, [range, selectedDate, viewMode]);

  useEffect(() => {
    // The header names the days that are shown.
    setSelectedDate(selectedDate);
    // Opened by accident, or for a day that is no longer in view.
    setPlaceholder(undefined);
    if (shownDate.current === selectedDate) return;
    shownDate.current = selectedDate;
    grid.current?.goToDate({ date: newDate(selectedDate).toDate() });
  }, [selectedDate, setSelectedDate, setPlaceholder]);

  useEffect(() => {
    grid.current?.goToHour(presentHour(present.earliest));
  }, [present]);

  useEffect(() => {
    if (!lastEvent) return;
    setSelectedDate(getISOString({ date: lastEvent.start }));
    grid.current?.goToHour(hourOf(lastEvent.start));
  }, [lastEvent, setSelectedDate]);

  /** A grid is built for each width and view, and opens at the saved event or around now. */
  function onLoad() {
    grid.current?.goToHour(lastEvent ? hourOf(lastEvent.start) : presentHour(), false);
  }

  function onChangeDate(date: string) {
    // The grid has arrived where it was sent: the chosen day stays, and its saved event may bounce.
    if (isInView(date, selectedDate, viewMode)) return;
    const shown = getISOString({ date });
    shownDate.current = shown;
    setSelectedDate(shown);
    setLastEvent(undefined);
  }

  function onSwipe(direction: 1 | -1) {
    const isWeek = viewMode === VIEW_MODES.WEEK || viewMode === VIEW_MODES.WORK_WEEK;
    const days = isWeek ? 7 : viewMode === VIEW_MODES.THREE_DAYS ? 3 : 1;
    const firstShown = isWeek ? firstDay(selectedDate) : startOfDay(selectedDate);
    setLastEvent(undefined);
    setSelectedDate(getISOString({ date: addDays(firstShown, direction * days) }));
  }

  function onPressDayNum(date: string) {
    if (settings.selectedCalendar === VIEW_MODES.DAY) return;
    setSelectedDate(getISOString({ date }));
    setSettings({ ...settings, selectedCalendar: VIEW_MODES.DAY });
  }

  function onPressEvent(event: TimelineEvent) {
    setPlaceholder(undefined);
    openTimelineEvent(event);
  }

  return {
    setCalendarWidth,
    onSwipe,
    failure: calendar.failure,
    refresh: calendar.refresh,
    frame: {
      ref: grid,
      viewMode,
      calendarWidth,
      loading,
      events: toGridEvents(events, placeholder),
      unavailableHours: toUnavailableHours(unavailableHours),
      onLoad,
      onChangeDate,
      onPressDayNum,
      onPressTime: placeAt,
      onSelectTime: setPlaceholder,
      onPressEvent,
      onPressPlaceholder: openForm,
    },
  };
}

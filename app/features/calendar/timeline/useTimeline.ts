import type { CalendarKitHandle } from '@howljs/calendar-kit';
import { useAtom, useAtomValue } from 'jotai';
import { useEffect, useRef, useState } from 'react';

import { addMinutes, type DateInput, getISOString, newDate } from '@/core/dates';
import { openScreenWithPush } from '@/shell/navigation';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/shell/screenKeys';

import {
  calendarSettingsAtom,
  lastEventAtom,
  selectedDateAtom,
  setLastEvent,
} from '../state/atoms';
import { VIEW_MODES, type ViewMode } from '../state/constants';
import { coversDate, getDatesRange } from './datesRange';
import { type Placeholder, toGridEvent, toGridPlaceholder, toUnavailableHours } from './gridData';
import { getHoursFromWPDate, getNewEventStartEndDate } from './newAppointment';
import { useCalendarEvents } from './useCalendarEvents';

const DEFAULT_MINUTES = 30;
/** The grid opens with some of what came before in view. */
const HOURS_BEFORE_NOW = 1.5;

/** The stored view, but for the five-day week. */
export function useViewMode(): ViewMode {
  const { selectedCalendar, showWorkWeek } = useAtomValue(calendarSettingsAtom);
  const isWorkWeek = selectedCalendar === VIEW_MODES.WEEK && showWorkWeek;
  return isWorkWeek ? VIEW_MODES.WORK_WEEK : selectedCalendar;
}

const hourOf = (date: DateInput) => getHoursFromWPDate(getISOString({ date }))[1];

export function useTimeline() {
  const grid = useRef<CalendarKitHandle>(null);
  const viewMode = useViewMode();
  const [settings, setSettings] = useAtom(calendarSettingsAtom);
  const [selectedDate, setSelectedDate] = useAtom(selectedDateAtom);
  const lastEvent = useAtomValue(lastEventAtom);
  const [calendarWidth, setCalendarWidth] = useState(0);
  const [range, setRange] = useState(() => getDatesRange(selectedDate));
  const [placeholder, setPlaceholder] = useState<Placeholder>();
  /** The date that the grid itself reported last: it needs no telling. */
  const shownDate = useRef<DateInput>(selectedDate);

  if (!coversDate(range, selectedDate, viewMode)) setRange(getDatesRange(selectedDate));
  const { events, unavailableHours, workPeriods, loading } = useCalendarEvents(range);

  useEffect(() => {
    if (shownDate.current === selectedDate) return;
    shownDate.current = selectedDate;
    grid.current?.goToDate({ date: newDate(selectedDate).toDate() });
  }, [selectedDate]);

  useEffect(() => {
    if (!lastEvent) return;
    setSelectedDate(getISOString({ date: lastEvent.start }));
    grid.current?.goToHour(hourOf(lastEvent.start));
  }, [lastEvent, setSelectedDate]);

  /** A grid is built for each width and view, and opens at the saved event or around now. */
  function onLoad() {
    const hour = lastEvent ? hourOf(lastEvent.start) : hourOf(new Date()) - HOURS_BEFORE_NOW;
    grid.current?.goToHour(Math.max(hour, 0), false);
  }

  function onChangeDate(date: string) {
    const shown = getISOString({ date });
    shownDate.current = shown;
    setSelectedDate(shown);
    setLastEvent(undefined);
  }

  function onPressDayNum(date: string) {
    if (settings.selectedCalendar === VIEW_MODES.DAY) return;
    setSelectedDate(getISOString({ date }));
    setSettings({ ...settings, selectedCalendar: VIEW_MODES.DAY });
  }

  function onPressTime(start: string) {
    const { start: rounded } = getNewEventStartEndDate({ newDate: start, workPeriods });
    const from = newDate(rounded).toDate();
    setPlaceholder({
      start: from.toISOString(),
      end: addMinutes(from, DEFAULT_MINUTES).toISOString(),
    });
  }

  function goToAppointmentCreate() {
    if (!placeholder) return;
    const { start, scheduleId } = getNewEventStartEndDate({
      newDate: placeholder.start,
      workPeriods,
    });
    setPlaceholder(undefined);
    openScreenWithPush(SCREEN_KEY_APPOINTMENT_FORM, {
      dateTime: newDate(start).toDate(),
      scheduleId,
    });
  }

  return {
    setCalendarWidth,
    frame: {
      ref: grid,
      viewMode,
      calendarWidth,
      loading,
      events: [
        ...events.map(toGridEvent),
        ...(placeholder ? [toGridPlaceholder(placeholder)] : []),
      ],
      unavailableHours: toUnavailableHours(unavailableHours),
      onLoad,
      onChangeDate,
      onPressDayNum,
      onPressTime,
      onSelectTime: setPlaceholder,
      onPressPlaceholder: goToAppointmentCreate,
    },
  };
}

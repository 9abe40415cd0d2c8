import {
  CalendarBody,
  CalendarContainer,
  CalendarHeader,
  type CalendarKitHandle,
  type DateOrDateTime,
  type UnavailableHourProps,
} from '@howljs/calendar-kit';
import { getDefaultStore } from 'jotai';
import { memo, type Ref, useState } from 'react';

import { addYears, getDaysName, newDate } from '@/core/dates';
import { useGetColorSchemas } from '@/store/colorSchemas';

import { selectedDateAtom } from '../shared/atoms';
import { VIEW_MODES, type ViewMode } from '../shared/constants';
import { getCalendarTheme } from './calendarTheme';
import { SingleDayBarItem } from './DayBarItem';
import type { GridEvents } from './gridData';
import { ShownEvents } from './PageEvents';

const INTERVAL_MINUTES = 30;
const INTERVAL_HEIGHT = 80;
const YEARS_EACH_WAY = 2;

// Other objects, though equal, would make the grid lay out all its days anew and jump back.
const WEEKEND: (6 | 7)[] = [6, 7];
const today = new Date();
const FIRST_DATE = addYears(today, -YEARS_EACH_WAY);
const LAST_DATE = addYears(today, YEARS_EACH_WAY);

const DAYS: Partial<Record<ViewMode, number>> = { day: 1, threeDays: 3, workWeek: 5 };
/** Asked by the grid, though it shows neither: the clock has 24 hours, and no event lasts all day. */
const TEXTS = { meridiem: { ante: '', post: '' }, more: '' };

interface TimelineCalendarFrameProps {
  ref: Ref<CalendarKitHandle>;
  events: GridEvents;
  unavailableHours: Record<string, UnavailableHourProps[]>;
  loading: boolean;
  viewMode: ViewMode;
  calendarWidth: number;
  onLoad: () => void;
  onChangeDate: (date: string) => void;
  onPressDayNum: (date: string) => void;
  onPressTime: (start: string) => void;
  onSelectTime: (times: { start: string; end: string }) => void;
  onPressPlaceholder: () => void;
}

const dateTimeOf = (time: DateOrDateTime) => time.dateTime;

/** The grid of hours. Swipes and new callbacks alone must not draw it again. */
export const TimelineCalendarFrame = memo(
  ({
    ref,
    events,
    unavailableHours,
    loading,
    viewMode,
    calendarWidth,
    onLoad,
    onChangeDate,
    onPressDayNum,
    onPressTime,
    onSelectTime,
    onPressPlaceholder,
  }: TimelineCalendarFrameProps) => {
    const isDay = viewMode === VIEW_MODES.DAY;
    const colorSchemas = useGetColorSchemas();
    const [initialDate] = useState(() => newDate(getDefaultStore().get(selectedDateAtom)).toDate());
    return (
      <CalendarContainer
        ref={ref}
        calendarWidth={calendarWidth}
        numberOfDays={DAYS[viewMode] ?? 7}
        scrollByDay={isDay || viewMode === VIEW_MODES.THREE_DAYS}
        pagesPerSide={1}
        hideWeekDays={viewMode === VIEW_MODES.WORK_WEEK ? WEEKEND : undefined}
        initialDate={initialDate}
        minDate={FIRST_DATE}
        maxDate={LAST_DATE}
        initialLocales={{ device: { ...TEXTS, weekDayShort: getDaysName(isDay ? 'dddd' : 'ddd') } }}
        locale="device"
        timeInterval={INTERVAL_MINUTES}
        initialTimeIntervalHeight={INTERVAL_HEIGHT}
        minTimeIntervalHeight={INTERVAL_HEIGHT / 3}
        maxTimeIntervalHeight={INTERVAL_HEIGHT * 2}
        allowPinchToZoom
        allowHorizontalSwipe
        allowDragToCreate
        useAllDayEvent={false}
        useHaptic
        scrollToNow={false}
        isLoading={loading}
        unavailableHours={unavailableHours}
        theme={getCalendarTheme(viewMode)}
        onLoad={onLoad}
        onDateChanged={onChangeDate}
        onPressDayNumber={onPressDayNum}
        onPressBackground={(time) => {
          const start = dateTimeOf(time);
          if (start) onPressTime(start);
        }}
        onDragCreateEventEnd={({ start, end }) =>
          onSelectTime({ start: start.dateTime, end: end.dateTime })
        }
      >
        <CalendarHeader
          dayBarHeight={isDay ? 48 : 64}
          renderDayItem={
            isDay ? ({ dateUnix }) => <SingleDayBarItem date={new Date(dateUnix)} /> : undefined
          }
        />
        <ShownEvents value={{ events, colorSchemas, viewMode, onPressPlaceholder }}>
          <CalendarBody hourFormat="HH:mm" />
        </ShownEvents>
      </CalendarContainer>
    );
  },
);

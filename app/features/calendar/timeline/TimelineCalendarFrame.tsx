/*
 * Sets up the calendar-kit grid for one view mode and width, and passes presses, drags and date
 * changes on to its callbacks. The events take another way than the container's props: they go
 * through the ShownEvents context to PageEvents, which draws them inside the body. The frame is
 * memoised by the identity of its props, so its parent has to keep events, unavailableHours and
 * callbacks the same objects while nothing in them changes.
 */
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

import { addDays, getDaysName, newDate } from '@/core/dates';
import { useGetColorSchemas } from '@/store/colorSchemas';

import type { TimelineEvent } from '../requests/types';
import { selectedDateAtom } from '../shared/atoms';
import { VIEW_MODES, type ViewMode } from '../shared/constants';
import { getCalendarTheme, HOUR_WIDTH } from './calendarTheme';
import { SingleDayBarItem } from './DayBarItem';
import { GRID_BOUNDS, toGridDate } from './datesRange';
import type { GridEvents } from './gridData';
import { ShownEvents } from './PageEvents';

const INTERVAL_MINUTES = 30;
/**
 * In px for one interval of 30 minutes, so an hour begins at 160. Pinching takes an interval from
 * 80 / 3, about 27, up to 160.
 */
const INTERVAL_HEIGHT = 80;
const ROOM_FOR_ADD_BUTTON = 88;

// Other objects, though equal, would make the grid lay out all its days anew and jump back.
const WEEKEND: (6 | 7)[] = [6, 7];
/** In the view of three days, two more stand beside the last one. */
const LAST_OF_THREE = addDays(GRID_BOUNDS.maximumDate, 2);

/**
 * Modes left out here show seven days. The five of workWeek belong with hideWeekDays below, which
 * takes out the weekend; change one only with the other.
 */
const DAYS: Partial<Record<ViewMode, number>> = { day: 1, threeDays: 3, workWeek: 5 };
/** Asked by the grid, though it shows neither: the clock has 24 hours, and no event lasts all day. */
const TEXTS = { meridiem: { ante: '', post: '' }, more: '' };

interface TimelineCalendarFrameProps {
  /**
   * An ordinary prop, without forwardRef, handed on to the container so that the parent can steer
   * the grid.
   */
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
  onPressEvent: (event: TimelineEvent) => void;
  onPressPlaceholder: () => void;
}

/**
 * Undefined when the value carries a day without an hour.
 */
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
    onPressEvent,
    onPressPlaceholder,
  }: TimelineCalendarFrameProps) => {
    // These two modes scroll by single days, so any day can come first on the page.
    const isDay = viewMode === VIEW_MODES.DAY;
    const isThreeDays = viewMode === VIEW_MODES.THREE_DAYS;
    const colorSchemas = useGetColorSchemas();
    // The initialiser runs on mount alone, and reading the store directly subscribes to nothing. A
    // later change of the selected date thus neither draws the frame again nor alters initialDate.
    const [initialDate] = useState(() =>
      newDate(toGridDate(getDefaultStore().get(selectedDateAtom))).toDate(),
    );
    return (
      <CalendarContainer
        ref={ref}
        calendarWidth={calendarWidth}
        hourWidth={HOUR_WIDTH}
        numberOfDays={DAYS[viewMode] ?? 7}
        scrollByDay={isDay || isThreeDays}
        pagesPerSide={1}
        hideWeekDays={viewMode === VIEW_MODES.WORK_WEEK ? WEEKEND : undefined}
        initialDate={initialDate}
        minDate={GRID_BOUNDS.minimumDate}
        maxDate={isThreeDays ? LAST_OF_THREE : GRID_BOUNDS.maximumDate}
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
        spaceFromBottom={ROOM_FOR_ADD_BUTTON}
        isLoading={loading}
        unavailableHours={unavailableHours}
        theme={getCalendarTheme(viewMode)}
        onLoad={onLoad}
        onDateChanged={onChangeDate}
        onPressDayNumber={onPressDayNum}
        onPressBackground={(time) => {
          // A press that names no hour is dropped, since onPressTime needs a start.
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
        <ShownEvents value={{ events, colorSchemas, viewMode, onPressEvent, onPressPlaceholder }}>
          <CalendarBody hourFormat="HH:mm" />
        </ShownEvents>
      </CalendarContainer>
    );
  },
);

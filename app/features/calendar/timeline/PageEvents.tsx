import { useBody } from '@howljs/calendar-kit';
import { equal } from '@wry/equality';
import { type ContextType, createContext, memo, useContext, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { palette } from '@/design-system/palette';
import type { ColorSchema } from '@/store/colorSchemas';

import type { TimelineEvent } from '../requests/types';
import { VIEW_MODES, type ViewMode } from '../shared/constants';
import { type EventTimes, LongEvent } from './ContentInView';
import { MINIMUM_EVENT_HEIGHT } from './calendarTheme';
import { CardSize } from './EventCard';
import { type EventPlace, placeEvents } from './eventPlaces';
import type { GridEvent, GridEvents } from './gridData';
import { NewAppointmentPlaceholder } from './NewAppointmentPlaceholder';
import { Event } from './TimelineEvents';
import { useEventsInSteps } from './useEventsInSteps';

interface Shown {
  events: GridEvents;
  /** Read once for the whole grid: asking the store in each event slows its drawing down. */
  colorSchemas?: readonly ColorSchema[];
  viewMode: ViewMode;
  onPressEvent: (event: TimelineEvent) => void;
  onPressPlaceholder: () => void;
}

/** What the grid shows: its own properties only know its own events. */
export const ShownEvents = createContext<Shown>({
  events: {},
  viewMode: VIEW_MODES.WEEK,
  onPressEvent: () => undefined,
  onPressPlaceholder: () => undefined,
});

/** In minutes: as long as it takes to scroll the beginning away and see nothing but the rest. */
const LONG = 120;
const STEPS_OF_HEIGHT = 4;
/** In px, above each event: short ones take more room than their time and reach the next. */
const LINE = 1;

interface PlacedEventProps {
  record: TimelineEvent;
  times: EventTimes;
  place: EventPlace;
  size: ContextType<typeof CardSize>;
  colorSchemas?: readonly ColorSchema[];
  onPress: (event: TimelineEvent) => void;
}

/** Each answer of the server holds new records, most of them equal to those on screen. */
const PlacedEvent = memo(
  ({ record, times, place, size, colorSchemas, onPress }: PlacedEventProps) => (
    <Pressable
      style={({ pressed }) => [styles.event, place, pressed && styles.pressed]}
      onPress={() => onPress(record)}
    >
      <LongEvent value={times.to - times.from >= LONG ? times : undefined}>
        <CardSize value={size}>
          <Event event={record} colorSchemas={colorSchemas} />
        </CardSize>
      </LongEvent>
    </Pressable>
  ),
  equal,
);

const NONE: GridEvent[] = [];

/** In px; it changes as two fingers enlarge the hours, which asks for new lines at each step. */
function useMinuteHeight() {
  const { minuteHeight } = useBody();
  const [height, setHeight] = useState(0);
  useAnimatedReaction(
    () => Math.floor(minuteHeight.value * STEPS_OF_HEIGHT) / STEPS_OF_HEIGHT,
    (current, previous) => {
      if (current !== previous) scheduleOnRN(setHeight, current);
    },
  );
  return height;
}

interface DayEventsProps {
  events: GridEvent[];
  columnWidth: number;
  minuteHeight: number;
}

function DayEvents({ events, columnWidth, minuteHeight }: DayEventsProps) {
  const { colorSchemas, viewMode, onPressEvent, onPressPlaceholder } = useContext(ShownEvents);
  return placeEvents(events, columnWidth).map(({ id, record, times, place, size }) =>
    record ? (
      <PlacedEvent
        key={id}
        record={record}
        times={times}
        place={place}
        size={{
          width: size.width * columnWidth,
          height: Math.max(size.minutes * minuteHeight, MINIMUM_EVENT_HEIGHT),
          coveredHeight: size.coveredMinutes * minuteHeight,
        }}
        colorSchemas={colorSchemas}
        onPress={onPressEvent}
      />
    ) : (
      <Pressable key={id} style={[styles.event, place]} onPress={onPressPlaceholder}>
        <NewAppointmentPlaceholder viewMode={viewMode} />
      </Pressable>
    ),
  );
}

interface PageEventsProps {
  startUnix: number;
  visibleDates: Record<string, { unix: number; diffDays: number }>;
}

/** The events on one page of the grid, in place of its own (see metro.config.js). */
export default function PageEvents({ startUnix, visibleDates }: PageEventsProps) {
  const { columnWidth } = useBody();
  const minuteHeight = useMinuteHeight();
  const events = useEventsInSteps(useContext(ShownEvents).events, startUnix);
  return Object.values(visibleDates).map(({ unix, diffDays }) => (
    <View
      key={unix}
      pointerEvents="box-none"
      style={[styles.day, { width: columnWidth, left: (diffDays - 1) * columnWidth }]}
    >
      <DayEvents
        events={events[unix] ?? NONE}
        columnWidth={columnWidth}
        minuteHeight={minuteHeight}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  day: { position: 'absolute', top: 0, bottom: 0 },
  event: {
    position: 'absolute',
    minHeight: MINIMUM_EVENT_HEIGHT + LINE,
    marginTop: -LINE,
    borderTopWidth: LINE,
    borderTopColor: palette.white,
    marginLeft: 1,
    borderRadius: 2,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.6 },
});

import { useBody } from '@howljs/calendar-kit';
import { equal } from '@wry/equality';
import { createContext, memo, useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { ColorSchema } from '@/store/colorSchemas';

import type { TimelineEvent } from '../requests/types';
import { VIEW_MODES, type ViewMode } from '../shared/constants';
import { type EventTimes, LongEvent } from './ContentInView';
import { MINIMUM_EVENT_HEIGHT } from './calendarTheme';
import { type EventPlace, placeEvents } from './eventPlaces';
import type { GridEvent, GridEvents } from './gridData';
import { NewAppointmentPlaceholder } from './NewAppointmentPlaceholder';
import { openTimelineEvent } from './openTimelineEvent';
import { Event } from './TimelineEvents';
import { useEventsInSteps } from './useEventsInSteps';

interface Shown {
  events: GridEvents;
  /** Read once for the whole grid: asking the store in each event slows its drawing down. */
  colorSchemas?: readonly ColorSchema[];
  viewMode: ViewMode;
  onPressPlaceholder: () => void;
}

/** What the grid shows: its own properties only know its own events. */
export const ShownEvents = createContext<Shown>({
  events: {},
  viewMode: VIEW_MODES.WEEK,
  onPressPlaceholder: () => undefined,
});

/** In minutes: as long as it takes to scroll the beginning away and see nothing but the rest. */
const LONG = 120;

interface PlacedEventProps {
  record: TimelineEvent;
  times: EventTimes;
  place: EventPlace;
  colorSchemas?: readonly ColorSchema[];
}

/** Each answer of the server holds new records, most of them equal to those on screen. */
const PlacedEvent = memo(
  ({ record, times, place, colorSchemas }: PlacedEventProps) => (
    <Pressable
      style={({ pressed }) => [styles.event, place, pressed && styles.pressed]}
      onPress={() => openTimelineEvent(record)}
    >
      <LongEvent value={times.to - times.from >= LONG ? times : undefined}>
        <Event event={record} colorSchemas={colorSchemas} />
      </LongEvent>
    </Pressable>
  ),
  equal,
);

const NONE: GridEvent[] = [];

function DayEvents({ events }: { events: GridEvent[] }) {
  const { colorSchemas, viewMode, onPressPlaceholder } = useContext(ShownEvents);
  return placeEvents(events).map(({ id, record, times, place }) =>
    record ? (
      <PlacedEvent
        key={id}
        record={record}
        times={times}
        place={place}
        colorSchemas={colorSchemas}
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
  const events = useEventsInSteps(useContext(ShownEvents).events, startUnix);
  return Object.values(visibleDates).map(({ unix, diffDays }) => (
    <View
      key={unix}
      pointerEvents="box-none"
      style={[styles.day, { width: columnWidth, left: (diffDays - 1) * columnWidth }]}
    >
      <DayEvents events={events[unix] ?? NONE} />
    </View>
  ));
}

const styles = StyleSheet.create({
  day: { position: 'absolute', top: 0, bottom: 0 },
  event: {
    position: 'absolute',
    minHeight: MINIMUM_EVENT_HEIGHT,
    marginLeft: 1,
    borderRadius: 2,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.6 },
});

import { getISOString } from '@/core/dates';

import { type LastEvent, setLastEvent, setSelectedDate } from '../shared/atoms';

/** Moves the calendar to an event that was just saved; once it has the event, it bounces it. */
export function moveCalendarTo(event: LastEvent) {
  setSelectedDate(getISOString({ date: event.start, useLocalTimezone: true }));
  setLastEvent(event);
}

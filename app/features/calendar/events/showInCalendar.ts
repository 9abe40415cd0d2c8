import { getISOString } from '@/core/dates';

import { type LastEvent, setLastEvent, setSelectedDate, setShouldRefresh } from '../shared/atoms';

/** Moves the calendar to an event that was just saved; once loaded anew, it bounces the event. */
export function showInCalendar(event: LastEvent) {
  setSelectedDate(getISOString({ date: event.start, useLocalTimezone: true }));
  setShouldRefresh(true);
  setLastEvent(event);
}

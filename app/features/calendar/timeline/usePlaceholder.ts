/*
 * Keeps the placeholder that a press on the grid leaves, and turns it into the appointment form's
 * start and schedule. Either step rounds the time down to five minutes; the schedule is sought
 * only when the form opens, in the work periods of that moment.
 */
import { useState } from 'react';

import { addMinutes, newDate, toServerTime } from '@/core/dates';
import { openScreenWithPush } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';

import type { CalendarWorkPeriod } from '../requests/types';
import type { Placeholder } from './gridData';
import { getNewEventStartEndDate } from './newAppointment';

const DEFAULT_MINUTES = 30;

/** Stands in the grid for a visit to be, until a press on it opens the form. */
export function usePlaceholder(workPeriods: readonly CalendarWorkPeriod[]) {
  const [placeholder, setPlaceholder] = useState<Placeholder>();

  function placeAt(pressed: string) {
    const { start } = getNewEventStartEndDate({ newDate: pressed, workPeriods });
    const from = newDate(start).toDate();
    // A press at 10:07 stands from 10:05 to 10:35.
    setPlaceholder({
      start: from.toISOString(),
      end: addMinutes(from, DEFAULT_MINUTES).toISOString(),
    });
  }

  function openForm() {
    if (!placeholder) return;
    // The placeholder can also be set from outside through setPlaceholder, so its start is rounded
    // anew.
    const { start, scheduleId } = getNewEventStartEndDate({
      newDate: placeholder.start,
      workPeriods,
    });
    setPlaceholder(undefined);
    openScreenWithPush(SCREEN_KEY_APPOINTMENT_FORM, {
      dateTime: toServerTime(newDate(start).toDate()),
      scheduleId,
    });
  }

  return { placeholder, setPlaceholder, placeAt, openForm };
}

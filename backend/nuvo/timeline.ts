/*
 * Builds the calendar of a range: its events, its working sessions and the hours outside them.
 * `eventsOf` and `sessionsByDay` read the same range, and the kinds of event are mapped to objects
 * with a `type`, so that one list can hold them. The unavailable hours are worked out from the
 * sessions, one day at a time.
 */
import { addMinutes, at } from '../data/time';
import type { Account, Data } from '../data/types';
import { colorOf, eventsOf, holidayFields, iconFields, type Range } from './events';
import { sessionsByDay } from './workHours';

const REMINDER_MINUTES = 30;

/** What no session covers, day by day. */
function gaps(day: string, sessions: { start: string; end: string }[]) {
  // Times are compared as strings here, so they must share this fixed-width form.
  const dayEnd = `${day}T23:59:59`;
  const hours: { start: string; end: string }[] = [];
  // The earliest moment not yet covered. Sessions of 09:00–13:00 and 12:00–17:00 leave 00:00–09:00
  // and 17:00–23:59:59.
  let free = at(day, '00:00');
  // Sorts a copy, because the caller returns the same sessions as `workPeriods`.
  for (const { start, end } of [...sessions].sort((a, b) => (a.start < b.start ? -1 : 1))) {
    if (start > free) hours.push({ start: free, end: start });
    // A short session inside a longer one must not move `free` back.
    if (end > free) free = end;
  }
  if (free < dayEnd) hours.push({ start: free, end: dayEnd });
  return hours;
}

export function timeline(data: Data, account: Account, range: Range) {
  const { appointments, blocks, holidays, reminders } = eventsOf(data, account, range);
  const days = sessionsByDay(data, range);
  return {
    events: [
      ...appointments.map((visit) => {
        // A visit whose patient isn't found gets an empty title instead of failing.
        const { firstName = '', lastName = '' } = data.patients[visit.patientId] ?? {};
        return {
          id: visit.id,
          type: 'appointment',
          start: visit.start,
          end: visit.end,
          title: `${firstName} ${lastName}`.trim(),
          status: visit.status,
          isVirtual: data.schedules[visit.scheduleId]?.isVirtual ?? false,
          colorSchemaId: colorOf(data, account, visit),
          ...iconFields(visit),
        };
      }),
      ...blocks.map(({ id, start, end, comments }) => ({
        id,
        type: 'block',
        start,
        end,
        comments,
      })),
      ...holidays.map((holiday) => ({
        id: holiday.id,
        type: 'holiday',
        ...holidayFields(data, holiday),
      })),
      // A reminder is a moment; the grid needs a length to draw it.
      ...reminders.map(({ id, start, title, done }) => ({
        id,
        type: 'reminder',
        start,
        end: addMinutes(start, REMINDER_MINUTES),
        title,
        done,
      })),
    ],
    unavailableHours: days.flatMap(({ day, sessions }) => gaps(day, sessions)),
    workPeriods: days.flatMap(({ sessions }) => sessions),
  };
}

/*
 * Builds the calendar list for a range of days as one flat array of rows, with the positions of
 * the day rows beside it. Events and working hours are fetched once for the range; then each day's
 * events become entries, free slots are cut from the working hours around busy times, and the
 * entries are grouped under schedule headings. When only busy times are asked for, slots and
 * headings are left out. Times are compared as strings throughout, so they must share one
 * fixed-width form that sorts by time.
 */
import { addMinutes, at, dayOf, nowIn } from '../data/time';
import type { Account, Appointment, Data, Schedule } from '../data/types';
import {
  CANCELLED,
  colorOf,
  eventsOf,
  holidayFields,
  iconFields,
  type Range,
  serviceNames,
} from './events';
import { type Session, sessionsByDay } from './workHours';

/** An agenda row with what decides its place. */
interface Entry {
  /**
   * Used for sorting and grouping only. For a block or holiday begun on an earlier day it is the
   * start of the day shown, while the row keeps the real start.
   */
  start: string;
  /** None means any: a reminder belongs to no schedule. */
  scheduleIds?: number[];
  row: Record<string, unknown>;
}

interface Busy {
  schedules: number[];
  start: string;
  end: string;
}

/**
 * Tries a slot at the current start and, on a clash, goes on from the end of the clashing event,
 * so later slots follow that end and not the original grid. With hours 09:00 to 11:00, slots of 30
 * minutes and a visit from 09:40 to 10:10, it gives 09:00 and 10:10; the next would end at 11:10
 * and is dropped. slotDuration must be positive, or start would not advance.
 */
function freeSlots(schedule: Schedule, session: Session, busy: Busy[]): Entry[] {
  const { id, doctorId, isVirtual, colorSchemaId, slotDuration } = schedule;
  const taken = busy.filter(({ schedules }) => schedules.includes(id));
  const entries: Entry[] = [];
  let start = session.start;
  for (;;) {
    const end = addMinutes(start, slotDuration);
    if (end > session.end) return entries;
    // Both comparisons are strict, so an event that ends just as the slot starts does not clash.
    // They also ensure that clash.end lies after start, which keeps the loop moving.
    const clash = taken.find((event) => event.start < end && event.end > start);
    if (clash) {
      start = clash.end;
      continue;
    }
    const of = { id, doctorId, isVirtual, colorSchemaId };
    entries.push({ start, scheduleIds: [id], row: { type: 'freeSlot', start, end, schedule: of } });
    start = end;
  }
}

/** The working hours in which an entry lies; outside them its own start and its only schedule. */
function placeOf({ start, scheduleIds }: Entry, sessions: Session[]) {
  // The end is exclusive: an entry at the very end of one session falls to the next, if that one
  // starts there.
  const session = sessions.find(
    (each) =>
      (!scheduleIds || scheduleIds.includes(each.scheduleId)) &&
      start >= each.start &&
      start < each.end,
  );
  // With several schedules and no session around it, an entry has no single schedule to stand
  // under, so the id stays undefined.
  return session ?? { start, scheduleId: scheduleIds?.length === 1 ? scheduleIds[0] : undefined };
}

/** Each stretch of working hours opens with its schedule; what lies outside stands by itself. */
function arrange(data: Data, sessions: Session[], entries: Entry[]) {
  const groups = new Map<string, { start: string; scheduleId?: number; entries: Entry[] }>();
  for (const entry of entries) {
    const { start, scheduleId } = placeOf(entry, sessions);
    // Both parts are needed: two schedules may open at the same time and must not share a group.
    const key = `${start} ${scheduleId}`;
    const group = groups.get(key) ?? { start, scheduleId, entries: [] };
    group.entries.push(entry);
    groups.set(key, group);
  }
  // The schedule whose heading was put out last. It carries over from group to group in time
  // order, so a morning and an afternoon of the same schedule get one heading unless another
  // schedule's heading comes between.
  let shown: number | undefined;
  return [...groups.values()].sort(byStart).flatMap(({ scheduleId, entries: own }) => {
    // A group of reminders alone gets no heading, even inside working hours.
    const schedule = own.some((entry) => entry.scheduleIds) && data.schedules[scheduleId ?? 0];
    const rows = own.sort(byStart).map(({ row }) => row);
    if (!schedule || schedule.id === shown) return rows;
    shown = schedule.id;
    const { details, isVirtual, colorSchemaId } = schedule;
    const { displayName, address } = details;
    return [{ type: 'schedule', displayName, address, isVirtual, colorSchemaId }, ...rows];
  });
}

const byStart = (a: { start: string }, b: { start: string }) => (a.start < b.start ? -1 : 1);

type Events = ReturnType<typeof eventsOf>;

/** What leaves no room for a free slot. */
const busyTimes = ({ appointments, blocks, holidays }: Events): Busy[] => [
  ...[...appointments.filter(({ status }) => !CANCELLED.includes(status)), ...holidays].map(
    ({ scheduleId, start, end }) => ({ schedules: [scheduleId], start, end }),
  ),
  ...blocks,
];

function visitRow(data: Data, account: Account, visit: Appointment) {
  const { id, start, end, status, scheduleId, patientId } = visit;
  // The fallback lets a visit whose patient is no longer in the data still show, without a name.
  const { firstName, lastName } = data.patients[patientId] ?? {};
  return {
    type: 'appointment',
    id,
    start,
    end,
    status,
    colorSchemaId: colorOf(data, account, visit),
    patient: { firstName, lastName },
    service: { name: serviceNames(data, visit) },
    schedule: { isVirtual: data.schedules[scheduleId]?.isVirtual },
    ...iconFields(visit),
  };
}

function entriesOf(data: Data, account: Account, events: Events, day: string): Entry[] {
  const dayStart = at(day, '00:00');
  // A block over several days is on each day it touches; one that ends at midnight is not on the
  // day that begins then.
  const isOn = ({ start, end }: { start: string; end: string }) =>
    dayOf(start) <= day && end > dayStart;
  const from = (start: string) => (start < dayStart ? dayStart : start);
  return [
    // A visit over midnight stands once, on the day it starts.
    ...events.appointments
      .filter(({ start }) => dayOf(start) === day)
      .map((visit) => ({
        start: visit.start,
        scheduleIds: [visit.scheduleId],
        row: visitRow(data, account, visit),
      })),
    ...events.blocks.filter(isOn).map(({ id, start, end, comments, schedules }) => ({
      start: from(start),
      scheduleIds: schedules,
      row: { type: 'block', id, start, end, comments },
    })),
    ...events.holidays.filter(isOn).map((holiday) => ({
      start: from(holiday.start),
      scheduleIds: [holiday.scheduleId],
      row: { type: 'holiday', ...holidayFields(data, holiday) },
    })),
    ...events.reminders
      .filter(({ start }) => dayOf(start) === day)
      .map(({ id, start, title, done }) => ({
        start,
        row: { type: 'reminder', id, start, title, done },
      })),
  ];
}

export function agenda(data: Data, account: Account, range: Range, onlyBusy: boolean) {
  const events = eventsOf(data, account, range);
  const days = sessionsByDay(data, range);
  const hasEvents = Object.values(events).some((list) => list.length);
  // Without events there may still be free slots to show, so the answer is empty only if those are
  // not wanted or no day has working hours.
  if (!hasEvents && (onlyBusy || !days.some(({ sessions }) => sessions.length))) {
    return { dayIndexes: [], items: [], todayIndex: -1 };
  }

  const busy = busyTimes(events);
  const today = dayOf(nowIn(data));
  const items: Record<string, unknown>[] = [];
  const dayIndexes: number[] = [];
  let todayIndex = -1;

  for (const { day, sessions } of days) {
    // Taken before the day row is pushed, so it points at that row; it stays -1 if today is out of
    // range.
    if (day === today) todayIndex = items.length;
    dayIndexes.push(items.length);
    items.push({ type: 'day', date: at(day, '00:00') });

    const entries = entriesOf(data, account, events, day);
    if (onlyBusy) {
      items.push(...entries.sort(byStart).map(({ row }) => row));
      continue;
    }
    for (const session of sessions) {
      const schedule = data.schedules[session.scheduleId];
      if (schedule) entries.push(...freeSlots(schedule, session, busy));
    }
    items.push(...arrange(data, sessions, entries));
  }
  return { dayIndexes, items, todayIndex };
}

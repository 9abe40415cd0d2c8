/*
 * Builds what fills the sample calendar around the moment `now`: visits, blocked times, holidays
 * and reminders. The holidays come first, because the visits are made with them and with the day
 * of the congress, which also becomes an all-day block. Days are counted from this week's Monday
 * or from today, so the whole picture moves along with `now`.
 */
import { addDays, at, dayOf, daysBetween, mondayOf, weekday } from '../time';
import type { Block, Holiday, Reminder, Schedule, Service } from '../types';
import { visitsAround } from './visits';

/** By month and day. */
const publicHolidays: Record<string, string> = {
  '01-01': "New Year's Day",
  '01-06': 'Epiphany',
  '12-25': 'Christmas Day',
};

/**
 * A local holiday of the first place, and the public ones of all that have opening hours. Today is none:
 * whoever tries the app shall find a working day.
 */
function holidaysAround(now: string, schedules: Schedule[]): Holiday[] {
  // Midnight of this week's Monday, from which both the local day and the range of public holidays
  // are counted.
  const monday = at(mondayOf(now), '00:00');
  const closed = (id: string, scheduleId: number, day: string, name: string, comments = '') => ({
    id,
    scheduleId,
    name,
    comments,
    start: at(day, '00:00'),
    end: `${day}T23:59:59`,
  });
  // Friday, unless that is today or tomorrow.
  const localDay = dayOf(addDays(monday, [4, 5].includes(weekday(now)) ? 1 : 4));
  // A schedule without a single period, such as 18, gets no public holiday.
  const open = schedules.filter(({ week }) => week.some((day) => day.workPeriodItems.length));
  // `slice(5)` cuts the year off, so a day is looked up as '12-25' whatever the year.
  const publicDays = daysBetween(addDays(monday, -14), addDays(monday, 20)).flatMap((day) => {
    const name = publicHolidays[day.slice(5)];
    return name && day !== dayOf(now) ? [{ day, name }] : [];
  });
  // Schedule 11 is already closed on the local day by h-801, so a public holiday on that day skips
  // it. The other ids join day and schedule, which keeps them apart once they become keys.
  return [
    closed('h-801', 11, localDay, 'Local holiday', 'Closed for the local holiday'),
    ...publicDays.flatMap(({ day, name }) =>
      open
        .filter(({ id }) => id !== 11 || day !== localDay)
        .map(({ id }) => closed(`h-${day}-${id}`, id, day, name)),
    ),
  ];
}

export function calendarAround(now: string, schedules: Schedule[], services: Service[]) {
  const day = dayOf(now);
  const monday = at(mondayOf(now), '00:00');
  // Friday of next week, Monday plus 11 days. Block 703 covers the same day that the visits are
  // told of.
  const congressDay = dayOf(addDays(monday, 11));
  const holidays = holidaysAround(now, schedules);
  const appointments = visitsAround(now, schedules, services, { holidays, congressDay });

  const block = (
    id: number,
    start: string,
    end: string,
    comments: string,
    allDay = false,
  ): Block => ({ id, doctorId: 101, schedules: [11, 12, 13], start, end, allDay, comments });
  const tomorrow = dayOf(addDays(at(day, '00:00'), 1));
  const blocks: Block[] = [
    block(701, at(day, '11:30'), at(day, '12:00'), 'Team meeting'),
    block(702, at(tomorrow, '14:00'), at(tomorrow, '15:00'), ''),
    block(703, at(congressDay, '00:00'), `${congressDay}T23:59:59`, 'Cardiology congress', true),
  ];

  const reminder = (
    id: number,
    start: string,
    title: string,
    done: boolean,
    patientId: number | null = null,
    description = '',
  ): Reminder => ({
    id,
    doctorId: 101,
    start,
    title,
    description,
    patientId,
    allDay: false,
    done,
  });
  const reminders: Reminder[] = [
    reminder(901, at(day, '08:45'), 'Order electrode gel', true),
    reminder(
      902,
      at(day, '13:40'),
      'Call the laboratory',
      false,
      1004,
      'Ask for the potassium value.',
    ),
    reminder(903, at(tomorrow, '10:00'), 'Sign the insurance reports', false),
  ];

  return { appointments, blocks, holidays, reminders };
}

import { addDays, at, daysBetween, weekday } from '../data/time';
import type { Data, Schedule } from '../data/types';
import type { Range } from './events';

/** A stretch of working hours. */
export interface Session {
  scheduleId: number;
  start: string;
  end: string;
}

/** When a schedule works on a day: the day's own hours, else those of its weekday. */
function sessionsOf(data: Data, { id, week }: Schedule, day: string): Session[] {
  const exceptions = Object.values(data.exceptions).filter(
    ({ scheduleId, date }) => scheduleId === id && date === day,
  );
  const usual = week.find(({ dayOfWeek }) => dayOfWeek === weekday(day))?.workPeriodItems ?? [];
  const periods = exceptions.length ? exceptions : usual;
  return periods.map(({ start, end }) => ({
    scheduleId: id,
    start: at(day, start),
    end: end > start ? at(day, end) : addDays(at(day, end), 1),
  }));
}

/** The working hours of each day of a range, of all its schedules together. */
export const sessionsByDay = (data: Data, { from, to, schedules }: Range) =>
  daysBetween(from, to).map((day) => ({
    day,
    sessions: schedules.flatMap((schedule) => sessionsOf(data, schedule, day)),
  }));

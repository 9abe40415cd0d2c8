import { at, weekday } from '../data/time';
import type { Data, Schedule } from '../data/types';

export interface Session {
  scheduleId: number;
  start: string;
  end: string;
}

/** When a schedule works on a day, in order. */
export function sessionsOf(_data: Data, schedule: Schedule, day: string): Session[] {
  const periods = schedule.week.find(({ dayOfWeek }) => dayOfWeek === weekday(day));
  return (periods?.workPeriodItems ?? []).map(({ start, end }) => ({
    scheduleId: schedule.id,
    start: at(day, start),
    end: at(day, end),
  }));
}

import { addMinutes, endOfDay, startOfDay } from '@/core/dates';

export interface BlockTimes {
  allDay: boolean;
  start: Date;
  end: Date;
}

const DURATION = 60;

/** A block never ends before it starts: a start that passes the end pushes it along. */
export function withStart(times: BlockTimes, start: Date): BlockTimes {
  const { allDay, end } = times;
  if (end > start) return { ...times, start };
  return { ...times, start, end: allDay ? endOfDay(start) : addMinutes(start, DURATION) };
}

export function withEnd(times: BlockTimes, end: Date): BlockTimes {
  const { allDay, start } = times;
  if (end > start) return { ...times, end };
  return { ...times, end, start: allDay ? startOfDay(end) : addMinutes(end, -DURATION) };
}

/** Switched on or off, it begins with whole days. */
export const withAllDay = (times: BlockTimes, allDay: boolean): BlockTimes => ({
  ...times,
  allDay,
  start: startOfDay(times.start),
  end: endOfDay(times.end),
});

export function newBlockTimes(): BlockTimes {
  const start = new Date();
  return { allDay: false, start, end: addMinutes(start, DURATION) };
}

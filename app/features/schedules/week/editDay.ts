import { addMinutes, LAST_TIME } from '../hours/times';
import type { WeekDay, WeekPeriod } from './week';

const FIRST_START = '08:00';
const USUAL_LENGTH = 4 * 60;
const SHORTEST_LENGTH = 30;

/** Periods that are not stored yet have a key in place of an id. */
export const keyOf = ({ id, idDelete }: WeekPeriod) => id ?? idDelete;

/** When a period ends, seen from its own day. */
const endOf = ({ end, nextDay }: WeekPeriod) => (nextDay ? LAST_TIME : end);

/** Nothing fits in after the last minute of the day. */
export const canAddPeriod = (periods: readonly WeekPeriod[]) =>
  !periods.some((period) => period.start === LAST_TIME || endOf(period) === LAST_TIME);

let added = 0;

/** A new period begins when the day's last one ends, and offers all services. */
export function withNewPeriod(periods: readonly WeekPeriod[], services: number[]): WeekPeriod[] {
  const start = periods.length > 0 ? (periods.map(endOf).sort().at(-1) ?? '') : FIRST_START;
  const end = addMinutes(start, USUAL_LENGTH);
  added += 1;
  return [...periods, { start, end, services, idDelete: `new-${Date.now()}-${added}` }];
}

/** An end that would come before the new start moves along. */
export const withStart = (period: WeekPeriod, start: string): WeekPeriod => ({
  ...period,
  start,
  end: period.end < start && !period.nextDay ? addMinutes(start, SHORTEST_LENGTH) : period.end,
});

/** Some are for every second week only, or still rarer. */
export const isRepeating = ({ periodicity }: WeekPeriod) => (periodicity ?? 1) > 1;

export type Fault = 'order' | 'overlap';

function findFault(period: WeekPeriod, periods: readonly WeekPeriod[]): Fault | undefined {
  if (period.end <= period.start && !period.nextDay) return 'order';
  const isOverlapped = periods.some(
    (other) =>
      other !== period &&
      // They may take turns.
      !isRepeating(other) &&
      !isRepeating(period) &&
      other.start < endOf(period) &&
      endOf(other) > period.start,
  );
  return isOverlapped ? 'overlap' : undefined;
}

/** What keeps periods from being saved. What has been stored that way before is none of it. */
export function findFaults(week: readonly WeekDay[], storedWeek: readonly WeekDay[]) {
  const toText = ({ id, start, end }: WeekPeriod) => `${id} ${start} ${end}`;
  const stored = storedWeek.flatMap(({ workPeriodItems }) => workPeriodItems.map(toText));
  const faults = new Map<WeekPeriod, Fault>();
  for (const { workPeriodItems } of week) {
    for (const period of workPeriodItems) {
      const fault = stored.includes(toText(period))
        ? undefined
        : findFault(period, workPeriodItems);
      if (fault) faults.set(period, fault);
    }
  }
  return faults;
}

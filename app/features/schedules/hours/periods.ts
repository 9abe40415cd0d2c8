import { addMinutes, LAST_TIME } from './times';

/** Part of a day in which patients can be seen, of the week or of one date. */
export interface Period {
  id?: number | string | null;
  /** In place of the id until a week is stored. */
  idDelete?: string;
  start: string;
  end: string;
  services?: number[] | null;
  nextDay?: boolean | null;
  periodicity?: number | null;
}

const FIRST_START = '08:00';
const USUAL_LENGTH = 4 * 60;
const SHORTEST_LENGTH = 30;

/** Periods that are not stored yet have a key in place of an id. */
export const keyOf = ({ id, idDelete }: Period) => id ?? idDelete;

/** When a period ends, seen from its own day. */
const endOf = ({ end, nextDay }: Period) => (nextDay ? LAST_TIME : end);

let created = 0;

/** For hours that are not stored yet. */
export const createKey = (prefix: string) => `${prefix}-${Date.now()}${created++}`;

/** Nothing fits in after the last minute of the day. */
export const canAddPeriod = (periods: readonly Period[]) =>
  !periods.some((period) => period.start === LAST_TIME || endOf(period) === LAST_TIME);

/** Begins when the day's last hours end. */
export function getNextHours(periods: readonly Period[]) {
  const start = periods.map(endOf).sort().at(-1) ?? FIRST_START;
  return { start, end: addMinutes(start, USUAL_LENGTH) };
}

/** An end that would come before the new start moves along. */
export const withStart = <Hours extends Period>(period: Hours, start: string): Hours => ({
  ...period,
  start,
  end: period.end < start && !period.nextDay ? addMinutes(start, SHORTEST_LENGTH) : period.end,
});

/** Some are for every second week only, or still rarer. */
export const isRepeating = ({ periodicity }: Period) => (periodicity ?? 1) > 1;

/** What has been stored that way before keeps nobody from changing another day. */
export const endsTooEarly = (period: Period, stored: readonly Period[]) =>
  period.end <= period.start &&
  !period.nextDay &&
  !stored.some(
    ({ id, start, end }) => id === period.id && start === period.start && end === period.end,
  );

const toText = (periods: readonly Period[] = []) =>
  periods
    .map(({ start, end, services }) => [start, end, services].join())
    .sort()
    .join(' ');

/** Whatever their ids: the server gives new ones at each save. */
export const haveSameHours = (one?: readonly Period[], other?: readonly Period[]) =>
  toText(one) === toText(other);

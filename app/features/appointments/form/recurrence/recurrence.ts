import { addMonth, endOfDay, getIsoWeek, isBefore } from '@/core/dates';
import { loc } from '@/core/localisation';
import type { SeriesSettings } from '@/store/appointments/requestTypes';

import { toRequestTime } from '../times';

/** `never` is only a choice: the visit then has no settings at all. */
export const RECURRENCE = { never: -1, weekly: 2, monthly: 3 } as const;

export const DEFAULT_REPETITIONS = 10;
const MOST_REPETITIONS = 50;

/** Monthly: on the same weekday of the month, or on the same date. */
const ON_WEEKDAY = 1;

const days = [
  { key: 'mondaySelected', bit: 2, text: 'lunes' },
  { key: 'tuesdaySelected', bit: 4, text: 'martes' },
  { key: 'wednesdaySelected', bit: 8, text: 'miercoles' },
  { key: 'thursdaySelected', bit: 16, text: 'jueves' },
  { key: 'fridaySelected', bit: 32, text: 'viernes' },
  { key: 'saturdaySelected', bit: 64, text: 'sabado' },
  { key: 'sundaySelected', bit: 1, text: 'domingo' },
] as const;

export const getDayNames = (): Record<string, string> =>
  Object.fromEntries(days.map(({ key, text }) => [key, loc.t(text)]));

/** The weekdays of a series, one bit each. */
export const getDayBit = (start: Date | string) => 2 ** (getIsoWeek(start) % 7);

export const readDays = (mask: number): Record<string, boolean> =>
  Object.fromEntries(days.map(({ key, bit }) => [key, (mask & bit) !== 0]));

export const writeDays = (chosen: Readonly<Record<string, boolean>>) =>
  days.reduce((mask, { key, bit }) => mask + (chosen[key] ? bit : 0), 0);

/** As in "Monday, Wednesday and Friday". */
export function getDaysText(chosen: Readonly<Record<string, boolean>>) {
  const names = days.filter(({ key }) => chosen[key]).map(({ text }) => loc.t(text));
  const last = names.pop() ?? '';
  return names.length > 0 ? `${names.join(', ')} ${loc.t('and')} ${last}` : last;
}

/** Each choice of a kind starts afresh, but for the end of the series. */
export function withType(
  settings: SeriesSettings | null | undefined,
  recurrentType: number,
): SeriesSettings | null {
  if (recurrentType === RECURRENCE.never) return null;
  const endOn = settings?.endOn ? toRequestTime(settings.endOn) : null;
  return {
    ...settings,
    interval: 1,
    repeatSettings: recurrentType === RECURRENCE.weekly ? null : ON_WEEKDAY,
    recurrentType,
    endAfter: endOn ? null : (settings?.endAfter ?? DEFAULT_REPETITIONS),
    endOn,
  };
}

export const getUsualEnd = (start: Date | string) => addMonth(start, 1);

/** The last day belongs to the series, at whatever hour its visit is. */
export const toLastMoment = (day: Date | string) => toRequestTime(endOfDay(day));

/** What nobody has chosen follows the start, as does the end of a new series that would lie before it. */
export function followStart(settings: SeriesSettings, start: Date | string): SeriesSettings {
  const { recurrentType, repeatSettings, endOn, onConflict } = settings;
  const usualDays = recurrentType === RECURRENCE.weekly ? getDayBit(start) : null;
  const isNew = onConflict === undefined;
  const isOver = isNew && endOn && isBefore(endOn, start);
  return {
    ...settings,
    repeatSettings: repeatSettings ?? usualDays,
    endOn: isOver ? toLastMoment(getUsualEnd(start)) : endOn,
  };
}

const listRules = (settings: SeriesSettings, start: Date | string) => {
  const { interval, recurrentType, repeatSettings, endAfter, endOn } = followStart(settings, start);
  return [interval, recurrentType, repeatSettings, endAfter, endOn && toRequestTime(endOn)].join();
};

/** Whether the server's series is the one that was sent from here: it answers with more than it was told. */
export const isSameSeries = (
  sent: SeriesSettings | null | undefined,
  received: SeriesSettings | null | undefined,
  start: Date | string,
) => Boolean(sent && received && listRules(sent, start) === listRules(received, start));

/** What stands in the field after typing; nothing while it is empty. */
export function readRepetitions(text: string) {
  if (text === '') return undefined;
  const count = Number.parseInt(text, 10) || 1;
  return Math.min(Math.max(count, 1), MOST_REPETITIONS);
}

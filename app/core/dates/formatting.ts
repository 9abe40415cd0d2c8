import { loc } from '../localisation';
import { getCapitalisedString } from '../utils/texts';
import { isSame, isToday } from './comparing';
import { type DateInput, dayjs } from './dayjs';
import {
  DATE_FORMAT,
  DEFAULT_CALENDAR_FORMAT,
  LOCAL_TIME_FORMAT,
  LONG_DATE_FORMAT,
  SHORTENED_DAY_FORMAT,
  TIMEZONE_SAFE_ISO_FORMAT,
} from './formats';
import { startOfDay } from './shifting';

export function format(date: DateInput, pattern: string): string {
  const value = dayjs(date);
  return value.format(pattern.includes('SS') ? withHundredths(value, pattern) : pattern);
}

/** Day.js formats milliseconds only. */
function withHundredths(value: dayjs.Dayjs, pattern: string): string {
  const hundredths = String(Math.floor(value.millisecond() / 10)).padStart(2, '0');
  return pattern.replace(/\[[^\]]*\]|S+/g, (part) => (part === 'SS' ? hundredths : part));
}

export const getLongDateFormat = (date: DateInput) => format(date, DEFAULT_CALENDAR_FORMAT);
export const getDateFormat = (date: DateInput) => format(date, DATE_FORMAT);
export const getDateFormatWithShortenDay = (date: DateInput) => format(date, SHORTENED_DAY_FORMAT);

export function getRelativeDate(date: DateInput): string {
  return isToday(date) ? loc.t('hoy') : getDateFormat(date);
}

export type CalendarFormats = {
  sameDay: string;
  nextDay: string;
  lastDay: string;
  nextWeek: string;
  lastWeek: string;
  sameElse: string;
};

const DEFAULT_CALENDAR_FORMATS: CalendarFormats = {
  get sameDay() {
    return `[${loc.t('hoy')}], LT`;
  },
  nextDay: DEFAULT_CALENDAR_FORMAT,
  lastDay: DEFAULT_CALENDAR_FORMAT,
  nextWeek: DEFAULT_CALENDAR_FORMAT,
  lastWeek: DEFAULT_CALENDAR_FORMAT,
  sameElse: DEFAULT_CALENDAR_FORMAT,
};

export function calendar(
  date: DateInput,
  reference: DateInput = Date.now(),
  formats: CalendarFormats = DEFAULT_CALENDAR_FORMATS,
): string {
  return dayjs(date).calendar(reference, formats);
}

export const fromNow = (date: DateInput): string => dayjs(date).fromNow();

/** As in "Monday, 4 May 2026, 09:30". */
export const formatMoment = (date: DateInput): string =>
  `${format(date, LONG_DATE_FORMAT)}, ${format(date, LOCAL_TIME_FORMAT)}`;

/** The weekdays' names, Sunday first. */
export function getDaysName(pattern: string): string[] {
  return [0, 1, 2, 3, 4, 5, 6].map((day) => {
    return getCapitalisedString(dayjs().day(day).format(pattern).replace('.', ''));
  });
}

/** Local wall time, as the services expect it, or the instant in UTC. */
export function getISOString({
  date,
  useLocalTimezone = false,
}: {
  date: DateInput;
  useLocalTimezone?: boolean;
}): string {
  return useLocalTimezone ? dayjs(date).toISOString() : format(date, TIMEZONE_SAFE_ISO_FORMAT);
}

/**
 * What was chosen in a form. Where the clocks go forward at midnight, a day begins at one o'clock; the
 * server knows that moment as midnight, and what is saved again must not move.
 */
export const toServerTime = (date: Date): string =>
  isSame(date, startOfDay(date)) ? format(date, 'YYYY-MM-DD[T00:00:00]') : getISOString({ date });

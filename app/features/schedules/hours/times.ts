import { format, HOUR_24_MINUTE_FORMAT } from '@/core/dates';
import { loc } from '@/core/localisation';

/*
 * The hours of a schedule are texts, "HH:mm", and compare as such: they are no moments, whatever the
 * phone's time zone and season.
 */

export const LAST_TIME = '23:59';

const toMinutes = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
};

/** Stays within the day. */
export function addMinutes(time: string, count: number): string {
  const minutes = Math.min(toMinutes(time) + count, toMinutes(LAST_TIME));
  return [Math.floor(minutes / 60), minutes % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}

/** For a time picker, on a day on which no clock changes. */
export const toPickerDate = (time: string) => new Date(2024, 0, 15, 0, toMinutes(time));
export const fromPickerDate = (date: Date) => format(date, HOUR_24_MINUTE_FORMAT);

interface Period {
  start: string;
  end: string;
}

export const getPeriodText = ({ start, end }: Period) => `${start} - ${end}`;

/** All hours of a day in one line. */
export const getHoursText = (periods: readonly Period[] = []) =>
  periods.map(getPeriodText).join(', ') || loc.t('off_app_doctors');

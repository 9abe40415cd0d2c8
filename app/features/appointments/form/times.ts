import {
  APPOINTMENT_DATE_TIME_FORMAT,
  addMinutes,
  type DateInput,
  format,
  newDate,
} from '@/core/dates';
import type { BookedService } from '@/store/appointments/requestTypes';

/** Local time without seconds or a zone. */
export const toRequestTime = (date: DateInput) => format(date, APPOINTMENT_DATE_TIME_FORMAT);

/** A visit lasts as long as its services; without any it has no end yet. */
export function getTimes(start: DateInput, services: readonly BookedService[] = []) {
  const minutes = services.reduce((sum, { duration }) => sum + duration, 0);
  return {
    start: toRequestTime(start),
    end: services.length > 0 ? toRequestTime(addMinutes(start, minutes)) : undefined,
  };
}

/** Where the calendar goes after a save: an hour earlier, so that the visit isn't at its very edge. */
export const getCalendarDate = (start: DateInput) =>
  newDate(start).hour() === 0 ? newDate(start).toDate() : addMinutes(start, -60);

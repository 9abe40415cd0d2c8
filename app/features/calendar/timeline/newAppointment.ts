import { type DateInput, getISOString, newDate } from '@/core/dates';

import type { CalendarWorkPeriod } from '../requests/types';

const STEP_MINUTES = 5;

/** "2024-05-06T09:30:00" is the day "2024-05-06" and the decimal hour 9.5. */
export function getHoursFromWPDate(dateTime = ''): [day: string | undefined, hour: number] {
  const [day, time] = dateTime.split('T');
  return [day || undefined, getDecimalHour(time)];
}

function getDecimalHour(time = ''): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours + minutes / 60;
}

/** Both ends belong to a work period; where two meet, the first one wins. */
function findWorkPeriod(start: string, workPeriods: readonly CalendarWorkPeriod[]) {
  const [day, hour] = getHoursFromWPDate(start);
  return workPeriods.find((period) => {
    const [periodDay, from] = getHoursFromWPDate(period.start);
    const [, to] = getHoursFromWPDate(period.end);
    return periodDay === day && from <= hour && hour <= to;
  });
}

interface PressedTime {
  newDate: DateInput;
  workPeriods: readonly CalendarWorkPeriod[];
}

/** The start of an appointment made by pressing the grid, and the schedule that works then. */
export function getNewEventStartEndDate({ newDate: pressed, workPeriods }: PressedTime) {
  const date = newDate(pressed);
  const minute = Math.floor(date.minute() / STEP_MINUTES) * STEP_MINUTES;
  const start = getISOString({ date: date.minute(minute).second(0).millisecond(0).toDate() });
  return { start, scheduleId: findWorkPeriod(start, workPeriods)?.scheduleId };
}

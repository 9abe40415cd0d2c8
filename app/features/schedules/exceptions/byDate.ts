import { numberDay } from '@/core/dates';
import type { ScheduleException } from '@/store/schedules/dayTypes';

import type { WeekDay } from '../week/week';

/** The server adds a midnight to its dates: they are days, whatever the phone's time zone. */
const getDay = (exceptionDate: string) => exceptionDate.slice(0, 'YYYY-MM-DD'.length);

export const getExceptionsForDate = (
  date: string,
  exceptions: readonly ScheduleException[],
): ScheduleException[] => exceptions.filter((each) => getDay(each.exceptionDate) === getDay(date));

export const getUsualHours = (date: string, week: readonly WeekDay[]) =>
  week[numberDay(date)]?.workPeriodItems ?? [];

/** The days with hours of their own, in the server's order. */
export const getExceptionDates = (exceptions: readonly ScheduleException[]) => [
  ...new Set(exceptions.map(({ exceptionDate }) => getDay(exceptionDate))),
];

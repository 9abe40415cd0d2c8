import { loc } from '@/core/localisation';
import { getCapitalisedString } from '@/core/utils/texts';
import type { WorkPeriodChange, WorkPeriodTemplates } from '@/store/schedules/dayTypes';

/** From 0, Sunday, to 6: a day's place in the week is its number. */
const DAY_NAMES = [
  'domingo',
  'lunes',
  'martes',
  'miercoles',
  'jueves',
  'viernes',
  'sabado',
] as const;

export type WeekDay = WorkPeriodChange;
export type WeekPeriod = WeekDay['workPeriodItems'][number];

interface Day {
  dayOfWeek: number;
  workPeriodItems: WeekPeriod[] | null;
}

/** All seven days; the server leaves out those without hours. */
export const getDaysOfWeek = (days: readonly Day[]) =>
  DAY_NAMES.map(
    (name, dayOfWeek): WeekDay => ({
      dayOfWeek,
      dayOfWeekName: getCapitalisedString(loc.t(name)),
      workPeriodItems: days.find((day) => day.dayOfWeek === dayOfWeek)?.workPeriodItems ?? [],
    }),
  );

/** Where weeks follow templates, the default one gives the hours. */
export function getWeekFromTemplate({ defaultTemplate }: WorkPeriodTemplates) {
  const periods = (defaultTemplate?.templateWorkperiods ?? [])
    .map(({ start, end, dayOfWeek }) => ({
      dayOfWeek,
      start: start ?? '',
      end: end ?? '',
      services: null,
    }))
    .sort((a, b) => a.start.localeCompare(b.start));
  return getDaysOfWeek(
    DAY_NAMES.map((_, dayOfWeek) => ({
      dayOfWeek,
      workPeriodItems: periods.filter((period) => period.dayOfWeek === dayOfWeek),
    })),
  );
}

export const hasHours = (week: readonly WeekDay[]) =>
  week.some(({ workPeriodItems }) => workPeriodItems.length > 0);

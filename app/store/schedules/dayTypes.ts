import type { Nullable } from '../nullable';
import type { Schedule } from './types';

/** Part of a day, both times "HH:mm", and the ids of the services offered in it. */
interface Period {
  start: string;
  end: string;
  services: number[] | null;
}

export interface WorkPeriodItem
  extends Period,
    Nullable<{ exceptionDate: string; nextDay: boolean; periodicity: number }> {
  id: number | null;
}

export interface WorkPeriod {
  id: number;
  /** 0 Sunday to 6 Saturday. */
  dayOfWeek: number;
  workPeriodItems: WorkPeriodItem[] | null;
}

export interface WorkPeriodChange {
  dayOfWeek: number;
  dayOfWeekName: string;
  /** A new item has no id yet, but a key of its own. */
  workPeriodItems: (Period & Partial<WorkPeriodItem> & { idDelete?: string })[];
}

export type ScheduleWithDays = Pick<
  Schedule,
  | 'id'
  | 'medicalCenterId'
  | 'name'
  | 'displayName'
  | 'address'
  | 'guiColor'
  | 'isVirtual'
  | 'userId'
> & {
  channels: number[] | null;
  colorSchemas: { id: number; baseColor: string | null } | null;
};

export interface ScheduleException
  extends Period,
    Nullable<{
      periodicity: number;
      nextDay: boolean;
      insurances: unknown;
      admitedPatients: unknown;
      serviceScheduleInsurances: unknown;
      patientInsuranceAccepted: unknown;
    }> {
  id: number;
  exceptionDate: string;
}

export interface ExceptionChange {
  /** "YYYY-MM-DD". */
  exceptionDate: string;
  /** New hours of a date that has some already come with a text as their id. */
  exceptions: (Period & Partial<Omit<ScheduleException, 'id'>> & { id?: number | string })[];
}

type WeekTemplate = Nullable<{
  name: string;
  color: string;
  templateWorkperiods: Nullable<{
    dayOfWeek: number;
    start: string;
    end: string;
    serviceScheduleInsurances: unknown[];
  }>[];
}>;

export type WorkPeriodTemplates = Nullable<{
  defaultTemplate: WeekTemplate;
  emptyTemplate: WeekTemplate & { id: number | null };
  weekTemplate: WeekTemplate & { id: number | null; yearWeeks: unknown };
}>;

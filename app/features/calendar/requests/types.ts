import type { EVENT_TYPE, ITEM } from '../shared/constants';

export interface CalendarRequest {
  /** Local date-times without a zone: the range's first and last moment. */
  from: string;
  to: string;
  doctorId: number;
  /** None means all. */
  schedules: number[];
}

export interface SlotsAgendaRequest extends CalendarRequest {
  onlyBusySlots: boolean;
}

/** What lights a visit's icons, in the agenda and in the timeline. */
export interface AppointmentMarks {
  status?: number | null;
  hasVoucher?: boolean | null;
  comments?: string | null;
  /** A code of CHANNEL_MAPPING_KEYS. */
  communicationChannel?: number | null;
  isPatientFirstTime?: boolean | null;
  isPatientFirstAdminBooking?: boolean | null;
  followUpDateWithSameDoctor?: string | null;
  integrated?: { hasError?: boolean | null } | null;
  scheduledBy?: number | null;
  eventTypeId?: number | null;
  eventType?: number | null;
}

interface RowBase {
  start?: string | null;
  colorSchemaId?: number | null;
  schedule?: { colorSchemaId?: number | null } | null;
  /** In the list of busy rows, on the first row of a day: that day. */
  sectionHeaderDate?: string;
}

export interface DayItem extends RowBase {
  type: typeof ITEM.DAY;
  date: string;
}

export interface ScheduleItemRecord extends RowBase {
  type: typeof ITEM.SCHEDULE;
  displayName?: string | null;
  address?: string | null;
  isVirtual?: boolean | null;
}

export interface AppointmentItem extends RowBase, AppointmentMarks {
  type: typeof ITEM.APPOINTMENT;
  id: number;
  end?: string | null;
  patient?: { firstName?: string | null; lastName?: string | null } | null;
  service?: { name?: string | null } | null;
  schedule?: { isVirtual?: boolean | null; colorSchemaId?: number | null } | null;
}

export interface BlockItem extends RowBase {
  type: typeof ITEM.BLOCK;
  id: number;
  end?: string | null;
  comments?: string | null;
}

export interface FreeSlotItem extends RowBase {
  type: typeof ITEM.FREE_SLOT;
  start: string;
  end: string;
  schedule?: {
    id: number;
    doctorId: number;
    isVirtual?: boolean | null;
    colorSchemaId?: number | null;
  } | null;
}

/** Of the agenda row, and of the timeline's event. */
export interface HolidayRecord {
  externalId: string;
  name?: string | null;
  comments?: string | null;
  start: string;
  end?: string | null;
  schedule?: {
    id: number;
    displayName?: string | null;
    address?: string | null;
    colorSchemaId?: number | null;
  } | null;
}

export interface HolidayItem extends Omit<RowBase, 'start' | 'schedule'>, HolidayRecord {
  type: typeof ITEM.HOLIDAY;
}

export interface ReminderItem extends RowBase {
  type: typeof ITEM.REMINDER;
  id: number;
  title?: string | null;
  done?: boolean | null;
}

/** One row of the agenda. */
export type AgendaItem =
  | DayItem
  | ScheduleItemRecord
  | AppointmentItem
  | BlockItem
  | FreeSlotItem
  | HolidayItem
  | ReminderItem;

export interface SlotsAgenda {
  /** Where the days begin in `items`, rising. */
  dayIndexes?: number[] | null;
  items?: AgendaItem[] | null;
}

interface EventBase {
  id: number | string;
  start: string;
  end: string;
}

export interface AppointmentEvent extends EventBase, AppointmentMarks {
  type: typeof EVENT_TYPE.APPOINTMENT;
  title?: string | null;
  isVirtual?: boolean | null;
  colorSchemaId?: number | null;
}

export interface BlockEvent extends EventBase {
  type: typeof EVENT_TYPE.BLOCK;
  comments?: string | null;
}

export interface HolidayEvent extends EventBase, Omit<HolidayRecord, 'start' | 'end'> {
  type: typeof EVENT_TYPE.HOLIDAY;
}

export interface ReminderEvent extends EventBase {
  type: typeof EVENT_TYPE.REMINDER;
  title?: string | null;
  done?: boolean | null;
}

export type TimelineEvent = AppointmentEvent | BlockEvent | HolidayEvent | ReminderEvent;

/** `start` and `end` are local date-times without a zone. */
export interface CalendarWorkPeriod {
  start: string;
  end: string;
  scheduleId: number;
}

export interface CalendarEvents {
  events?: TimelineEvent[] | null;
  /** Handed to the timeline's grid as it comes. */
  unavailableHours?: { start: string; end: string }[] | null;
  workPeriods?: CalendarWorkPeriod[] | null;
}

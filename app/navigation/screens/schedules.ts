/*
 * Names the screens for schedules, their exceptions and their consultation channels, and types
 * what each is opened with. The shapes build on one another: `OfSchedule` holds an optional id,
 * `OfException` adds a name, and single screens add a day or a display name by intersection.
 */
import type { NoParams } from '../params';

export const SCREEN_KEY_SCHEDULES = 'schedulesScreen';
export const SCHEDULE_ADDRESS_DETAILS = 'scheduleAddressDetailsScreen';
export const SCREEN_KEY_SCHEDULE_ADDRESS_EDIT = 'scheduleAddressEditScreen';
export const SCREEN_KEY_WORK_PERIODS_EDIT = 'workPeriodsEditScreen';
export const SCREEN_KEY_SCHEDULE_EXCEPTION_ADD = 'SCREEN_KEY_SCHEDULE_EXCEPTION_ADD';
export const SCREEN_KEY_SCHEDULE_EXCEPTION_DETAIL = 'SCREEN_KEY_SCHEDULE_EXCEPTION_DETAIL';
export const SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT = 'SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT';
export const SCREEN_KEY_SCHEDULE_ONLINE_BOOKING_EDIT = 'SCREEN_KEY_SCHEDULE_ONLINE_BOOKING_EDIT';
export const SCREEN_KEY_PHONE_CONSULTATION_CHANNEL = 'PHONE_CONSULTATION_CHANNEL';
export const SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL = 'VIDEO_CONSULTATION_CHANNEL';
export const SCREEN_KEY_CHAT_CONSULTATION_CHANNEL = 'CHAT_CONSULTATION_CHANNEL';

interface OfSchedule {
  /**
   * Optional, so screens that take no more than this can be opened without parameters.
   */
  scheduleId?: number;
}

interface OfException extends OfSchedule {
  scheduleName?: string;
}

export interface ScheduleScreens {
  [SCREEN_KEY_SCHEDULES]: NoParams;
  [SCHEDULE_ADDRESS_DETAILS]: OfSchedule;
  [SCREEN_KEY_SCHEDULE_ADDRESS_EDIT]: OfSchedule;
  [SCREEN_KEY_WORK_PERIODS_EDIT]: OfSchedule;
  /**
   * The only exception screen without a day: adding one can start from nothing, while showing and
   * editing require it.
   */
  [SCREEN_KEY_SCHEDULE_EXCEPTION_ADD]: OfException;
  /** The day as a text of the server: a date is no moment. */
  [SCREEN_KEY_SCHEDULE_EXCEPTION_DETAIL]: OfException & { exceptionsDate: string };
  /**
   * The day is called `date` here but `exceptionsDate` in the detail screen, so passing its
   * parameters on unchanged doesn't compile.
   */
  [SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT]: OfException & { date: string };
  [SCREEN_KEY_SCHEDULE_ONLINE_BOOKING_EDIT]: OfSchedule & { displayName?: string };
  [SCREEN_KEY_PHONE_CONSULTATION_CHANNEL]: OfSchedule;
  [SCREEN_KEY_VIDEO_CONSULTATION_CHANNEL]: OfSchedule;
  [SCREEN_KEY_CHAT_CONSULTATION_CHANNEL]: OfSchedule;
}

import { palette } from '@/design-system/palette';

export const VIEW_MODES = {
  AGENDA: 'agenda',
  ALL_EVENTS: 'allEvents',
  DAY: 'day',
  WEEK: 'week',
  THREE_DAYS: 'threeDays',
  /** Never stored: the week view with `showWorkWeek` on. */
  WORK_WEEK: 'workWeek',
} as const;
export type ViewMode = (typeof VIEW_MODES)[keyof typeof VIEW_MODES];

/** The other views are grids of hours. */
export const isListView = (view: ViewMode) =>
  view === VIEW_MODES.AGENDA || view === VIEW_MODES.ALL_EVENTS;

/** The kinds of agenda row; events share their names with `EVENT_TYPE`. */
export const ITEM = {
  DAY: 'day',
  SCHEDULE: 'schedule',
  APPOINTMENT: 'appointment',
  BLOCK: 'block',
  HOLIDAY: 'holiday',
  FREE_SLOT: 'freeSlot',
  REMINDER: 'reminder',
} as const;

export const EVENT_TYPE = {
  BLOCK: 'block',
  APPOINTMENT: 'appointment',
  HOLIDAY: 'holiday',
  REMINDER: 'reminder',
} as const;
export type EventType = (typeof EVENT_TYPE)[keyof typeof EVENT_TYPE];

/** What gives an event its colour: its service or its schedule. */
export const CALENDAR_COLORS_TYPE = { SERVICE: 'service', AGENDA: 'agenda' } as const;
export type CalendarColorsType = (typeof CALENDAR_COLORS_TYPE)[keyof typeof CALENDAR_COLORS_TYPE];

/** Of every agenda row, in px. */
export const DEFAULT_SLOT_HEIGHT = 56;

export const REMINDER_BASE_COLOR = palette.yellow;

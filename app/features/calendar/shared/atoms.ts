import { atom, getDefaultStore } from 'jotai';

import { type DateInput, now } from '@/core/dates';
import { doctorAtom, whenLeaving } from '@/core/forgetting';
import { persistedAtom } from '@/core/persistedAtom';

import { type EventType, VIEW_MODES, type ViewMode } from './constants';

export interface CalendarSettings {
  selectedCalendar: ViewMode;
  showWorkWeek: boolean;
}

/** The event that was just saved, or opened from outside the calendar; the calendar shows it. */
export interface LastEvent {
  id: number | string;
  eventType: EventType;
  start: DateInput;
}

const settings = persistedAtom<CalendarSettings>('calendarSettings', {
  selectedCalendar: VIEW_MODES.AGENDA,
  showWorkWeek: false,
});
export const calendarSettingsAtom = settings.atom;
/** Waits for the stored settings. */
export const getCalendarSettings = settings.load;

export const selectedDateAtom = atom<DateInput>(now());
/** Each new value brings the grid of hours to the one that is running, but not before `earliest`. */
export const presentHourAtom = atom({ earliest: 0 });
export const lastEventAtom = doctorAtom<LastEvent | undefined>(undefined);
/** The schedules that the user has hidden. */
export const excludedSchedulesAtom = doctorAtom<number[]>([]);

const store = getDefaultStore();

export const setSelectedDate = (date: DateInput) => store.set(selectedDateAtom, date);
/** Selects today, at the present hour. */
export function showPresent(earliest = 0) {
  setSelectedDate(now());
  store.set(presentHourAtom, { earliest });
}
export const setLastEvent = (event?: LastEvent) => store.set(lastEventAtom, event);

whenLeaving('session', () => setSelectedDate(now()));

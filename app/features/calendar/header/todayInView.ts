/*
 * Decides whether today lies in the span that a view covers: one day, three days, or the whole
 * week of the selected date.
 */
import { addDays, type DateInput, isBetween, isSameWeek, isToday } from '@/core/dates';

import { VIEW_MODES, type ViewMode } from '../shared/constants';

/** Whether a view that starts from the selected date shows today. */
export function getIsTodayInView(viewMode: ViewMode, selectedDate: DateInput): boolean {
  switch (viewMode) {
    case VIEW_MODES.DAY:
      return isToday(selectedDate);
    case VIEW_MODES.THREE_DAYS:
      // The selected day is the first of the three: from the 5th, the range ends on the 7th.
      return isBetween(selectedDate, addDays(selectedDate, 2), new Date());
    case VIEW_MODES.AGENDA:
    case VIEW_MODES.ALL_EVENTS:
    case VIEW_MODES.WEEK:
    case VIEW_MODES.WORK_WEEK:
      return isSameWeek(selectedDate, new Date());
    default:
      return false;
  }
}

/*
 * Defines the view modes that the calendar can offer, with their labels and icons, and the rule
 * for which one counts as current.
 */
import type { TranslationKey } from '@/core/localisation';
import { type QvIconName, QvIcons } from '@/design-system/QvIcons';

import { VIEW_MODES, type ViewMode } from '../shared/constants';

interface CalendarViewItem {
  id: ViewMode;
  /**
   * Holds a translation key, so whoever displays the item has to translate it.
   */
  label: TranslationKey;
  icon: QvIconName;
}

/** The view modes on offer; the five-day week is a setting of the week. */
export const calendarViewItems: readonly CalendarViewItem[] = [
  {
    id: VIEW_MODES.AGENDA,
    label: 'doctor_app_calendar_menu_view_agenda',
    icon: QvIcons.ActionViewAgendaOutline,
  },
  {
    id: VIEW_MODES.ALL_EVENTS,
    label: 'doctor_app_calendar_view_all_events_title',
    icon: QvIcons.ActionViewAgenda,
  },
  { id: VIEW_MODES.DAY, label: 'doctor_app_calendar_menu_view_day', icon: QvIcons.ActionViewDay },
  {
    id: VIEW_MODES.THREE_DAYS,
    label: 'doctor_app_calendar_menu_view_3_days',
    icon: QvIcons.ActionViewThreeDays,
  },
  {
    id: VIEW_MODES.WEEK,
    label: 'doctor_app_calendar_menu_view_week',
    icon: QvIcons.ActionViewWeek,
  },
];

/**
 * A selected WORK_WEEK matches the WEEK item, since it has none itself; the reverse does not hold,
 * as id WORK_WEEK matches only itself.
 */
export const isCurrentView = (id: ViewMode, selected: ViewMode) =>
  id === selected || (id === VIEW_MODES.WEEK && selected === VIEW_MODES.WORK_WEEK);

/*
 * Renders a pressable row for each view mode on offer and marks the one in use. A press gives a
 * haptic pulse, writes the mode to the shared calendarSettingsAtom and then calls the parent's
 * callback. The mark is derived from the same atom, so the rows keep no state of their own.
 */
import { useAtom } from 'jotai';
import { StyleSheet } from 'react-native';

import { loc, type TranslationKey } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { type QvIconName, QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { pulse } from '@/platform/haptics';

import { calendarSettingsAtom } from '../shared/atoms';
import { VIEW_MODES, type ViewMode } from '../shared/constants';
import { rowStyle } from './rowStyle';

interface CalendarViewItem {
  id: ViewMode;
  /**
   * A key, not a text: it is translated at render, so the list itself can be a constant.
   */
  label: TranslationKey;
  icon: QvIconName;
}

/** The view modes on offer; the five-day week is a setting of the week. */
const calendarViewItems: readonly CalendarViewItem[] = [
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
 * WORK_WEEK has no row of its own, so the WEEK row stands for it. With WORK_WEEK selected, WEEK
 * gives true and DAY gives false; without the second test no row would be marked.
 */
const isCurrentView = (id: ViewMode, selected: ViewMode) =>
  id === selected || (id === VIEW_MODES.WEEK && selected === VIEW_MODES.WORK_WEEK);

export function CalendarViewsList({ onPressViewMode }: { onPressViewMode: () => void }) {
  const [settings, setSettings] = useAtom(calendarSettingsAtom);

  function selectView(selectedCalendar: ViewMode) {
    pulse();
    // The spread carries the other settings along, such as showWorkWeek; only the mode is
    // replaced.
    setSettings({ ...settings, selectedCalendar });
    // Runs for the current mode too, so a press on the marked row also reaches the parent.
    onPressViewMode();
  }

  return calendarViewItems.map(({ id, label, icon }) => {
    const isCurrent = isCurrentView(id, settings.selectedCalendar);
    return (
      <Touchable
        key={id}
        onPress={() => selectView(id)}
        aria-selected={isCurrent}
        hasInnerRing
        testID={`calendar-view-${id}`}
        style={[styles.row, isCurrent && styles.current]}
      >
        <QvIcon name={icon} size="md" />
        <QvText numberOfLines={1} style={styles.label}>
          {loc.t(label)}
        </QvText>
      </Touchable>
    );
  });
}

const styles = StyleSheet.create({
  row: rowStyle,
  current: { backgroundColor: palette.blueLight },
  label: { flex: 1 },
});

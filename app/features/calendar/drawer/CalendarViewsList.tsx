import { useAtom } from 'jotai';
import { StyleSheet } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { pulse } from '@/platform/haptics';

import { calendarSettingsAtom } from '../shared/atoms';
import type { ViewMode } from '../shared/constants';
import { calendarViewItems, isCurrentView } from './calendarViewItems';
import { rowStyle } from './rowStyle';

export function CalendarViewsList({ onPressViewMode }: { onPressViewMode: () => void }) {
  const [settings, setSettings] = useAtom(calendarSettingsAtom);

  function selectView(selectedCalendar: ViewMode) {
    pulse();
    setSettings({ ...settings, selectedCalendar });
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

/*
 * Shows the schedules as coloured checkboxes under a header that sums up the filter and can clear
 * it. The state of the filter comes from useGetFilteredSchedules: it turns the given schedules
 * into rows with value and disabled, and supplies the callbacks that change them. Rows and header
 * only display that state and report presses back, so what is ticked is decided in the hook.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { palette } from '@/design-system/palette';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvText } from '@/design-system/QvText';
import { Touchable } from '@/design-system/Touchable';
import { textTypes } from '@/design-system/typography';
import type { Schedule } from '@/store/schedules/types';

import { type FilteredSchedule, useGetFilteredSchedules } from '../header/useGetFilteredSchedules';

interface ScheduleFilterHeaderProps {
  /**
   * Empty means that no filter is described: the header then shows its general label and leaves
   * out the clear button.
   */
  filterText: string;
  removeFilters: () => void;
}

function ScheduleFilterHeader({ filterText, removeFilters }: ScheduleFilterHeaderProps) {
  return (
    <View style={styles.header}>
      <QvText type={textTypes.body.smallRegular} color="gray600" style={styles.name}>
        {filterText || loc.t('doctor_app_calendar_menu_label_calendars_displayed')}
      </QvText>
      {filterText !== '' && (
        <QvIcon
          name={QvIcons.ActionCloseCircle}
          size="xs"
          color="blue"
          offset="right"
          onPress={removeFilters}
          accessibilityLabel={loc.t('qvw_opinions_filter_clear')}
        />
      )}
    </View>
  );
}

interface ScheduleRowProps {
  schedule: FilteredSchedule;
  /**
   * Receives the state wanted after the press, not the one shown before it.
   */
  onValueChange: (id: number, isShown: boolean) => void;
}

/**
 * The row keeps no state: a press reports the opposite of value, so a ticked schedule 5 calls
 * onValueChange(5, false), and the tick changes once the hook supplies a new value.
 */
function ScheduleRow({ schedule, onValueChange }: ScheduleRowProps) {
  const { id, displayName, colorSchemas, value, disabled } = schedule;
  // Border and fill share this colour, so an unticked box still shows which schedule it belongs
  // to. Blue steps in when baseColor is null or undefined.
  const color = colorSchemas.baseColor ?? palette.blue;
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={value}
      disabled={disabled}
      onPress={() => onValueChange(id, !value)}
      hasInnerRing
      testID={`schedule-filter-${id}`}
      style={[styles.row, disabled && styles.disabled]}
    >
      <View style={[styles.box, { borderColor: color }, value && { backgroundColor: color }]}>
        {value && <QvIcon name={QvIcons.ActionCheck} color="white" />}
      </View>
      <QvText numberOfLines={1} style={styles.name}>
        {displayName}
      </QvText>
    </Touchable>
  );
}

/** The schedules that the calendar shows. */
export function SchedulesList({ schedules }: { schedules: readonly Schedule[] }) {
  // Takes every schedule, shown or not, because the hidden ones need a row to be ticked again.
  const { filteredSchedules, onValueChange, removeFilters, filterText } =
    useGetFilteredSchedules(schedules);
  return (
    <>
      <ScheduleFilterHeader filterText={filterText} removeFilters={removeFilters} />
      {filteredSchedules.map((schedule) => (
        <ScheduleRow key={schedule.id} schedule={schedule} onValueChange={onValueChange} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    gap: 16,
  },
  disabled: { opacity: 0.55 },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 4,
  },
  name: { flex: 1 },
});

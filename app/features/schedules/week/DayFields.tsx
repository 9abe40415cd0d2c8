/*
 * Shows one weekday with its name, a row of hours for each period and a link that adds a period.
 * It holds no state: each edit builds a new list of periods and gives it to onChange, and the
 * caller passes the changed day back in. The faults are worked out outside too and looked up here
 * for each row.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';
import { Roboto } from '@/design-system/ScaledText';

import { HoursFields } from '../hours/HoursFields';
import { canAddPeriod, type Fault, isRepeating, keyOf, withNewPeriod, withStart } from './editDay';
import type { WeekDay, WeekPeriod } from './week';

interface DayFieldsProps {
  day: WeekDay;
  /**
   * Keyed by the period objects themselves, so the map must be made from the same week that is
   * passed as `day`. For copies of the periods the lookup finds nothing and no error shows.
   */
  faults: ReadonlyMap<WeekPeriod, Fault>;
  services: number[];
  /**
   * Gets all periods of the day, not just the changed one, and has to replace the day's list with
   * them.
   */
  onChange: (periods: WeekPeriod[]) => void;
}

/**
 * Has a text for each Fault; a new kind needs an entry here, or the lookup below no longer
 * compiles. `as const` keeps the keys literal for loc.t.
 */
const FAULT_TEXTS = {
  order: 'calendar_configuration_schedule_start_end_date_toaster_error',
  overlap: 'calendar_configuration_schedule_add_hours_validaton_error_overlapped',
} as const;

/** The hours of one weekday. */
export function DayFields({ day, faults, services, onChange }: DayFieldsProps) {
  const { dayOfWeek, dayOfWeekName, workPeriodItems: periods } = day;
  // Swaps one period by reference and leaves the others as the same objects. The changed one keeps
  // its id or idDelete through the spread, so its row keeps its key while it is edited.
  const replace = (old: WeekPeriod, changed: WeekPeriod) =>
    onChange(periods.map((period) => (period === old ? changed : period)));

  return (
    <View style={styles.day} testID={`edit-weekday-${dayOfWeek}`}>
      <Roboto size="xl" color="gray600" accessibilityRole="header">
        {dayOfWeekName}
      </Roboto>
      {periods.map((period) => {
        // Undefined for a period without a fault, which then leaves the error out as well.
        const fault = faults.get(period);
        return (
          <HoursFields
            key={keyOf(period)}
            testID="work-period"
            start={period.start}
            end={period.end}
            onChangeStart={(start) => replace(period, withStart(period, start))}
            onChangeEnd={(end) => replace(period, { ...period, end })}
            error={fault && loc.t(FAULT_TEXTS[fault])}
          >
            {isRepeating(period) && <QvIcon name={QvIcons.ActionRepeat} color="gray500" />}
            <QvIcon
              name={QvIcons.ActionClose}
              accessibilityLabel={loc.t('delete_generic')}
              testID="remove-period"
              onPress={() => onChange(periods.filter((each) => each !== period))}
            />
          </HoursFields>
        );
      })}
      <QvLink
        iconName={QvIcons.ActionPlus}
        emphasis="medium"
        disabled={!canAddPeriod(periods)}
        onPress={() => onChange(withNewPeriod(periods, services))}
        testID="add-period"
      >
        {loc.t('anadir_horario')}
      </QvLink>
    </View>
  );
}

const styles = StyleSheet.create({ day: { gap: 12, paddingTop: 16 } });

import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';

import { HoursFields } from './HoursFields';
import { canAddPeriod, type Fault, isRepeating, keyOf, type Period, withStart } from './periods';

interface PeriodsFieldsProps<Hours extends Period> {
  periods: readonly Hours[];
  faults: ReadonlyMap<Period, Fault>;
  onChange: (periods: Hours[]) => void;
  onAdd: () => void;
  addText: string;
}

const FAULT_TEXTS = {
  order: 'calendar_configuration_schedule_start_end_date_toaster_error',
  overlap: 'calendar_configuration_schedule_add_hours_validaton_error_overlapped',
} as const;

/** The hours of a day, to change, remove and add; what is wrong with some stands below them. */
export function PeriodsFields<Hours extends Period>(props: PeriodsFieldsProps<Hours>) {
  const { periods, faults, onChange, onAdd, addText } = props;
  const replace = (old: Hours, changed: Hours) =>
    onChange(periods.map((period) => (period === old ? changed : period)));

  return (
    <View style={styles.periods}>
      {periods.map((period) => {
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
        onPress={onAdd}
        testID="add-period"
      >
        {addText}
      </QvLink>
    </View>
  );
}

const styles = StyleSheet.create({ periods: { gap: 12 } });

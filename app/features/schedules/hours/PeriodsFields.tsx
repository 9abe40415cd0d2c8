/*
 * Edits the list of periods held in one form field, with a row of hours for each period and a link
 * that adds another. The field's value is the only state: each change of a time, removal or
 * addition builds a new array and hands it to setValue, which draws the rows anew. The stored
 * periods are only compared with, so that hours kept as they were show no error.
 */
import { StyleSheet, View } from 'react-native';

import { loc } from '@/core/localisation';
import { useField } from '@/design-system/forms/useField';
import { QvIcon } from '@/design-system/QvIcon';
import { QvIcons } from '@/design-system/QvIcons';
import { QvLink } from '@/design-system/QvLink';

import { HoursFields } from './HoursFields';
import { canAddPeriod, endsTooEarly, isRepeating, keyOf, type Period, withStart } from './periods';

interface PeriodsFieldsProps<Hours extends Period> {
  name: string;
  /** What the server holds. */
  stored: readonly Period[];
  /**
   * Gets the periods as they are now, so that new hours can follow them. The result needs an id or
   * idDelete, since keyOf takes the row's key from these.
   */
  getNewPeriod: (periods: readonly Hours[]) => Hours;
  addText: string;
}

/** The hours of a day, to change, remove and add; what is wrong with some stands below them. */
export function PeriodsFields<Hours extends Period>(props: PeriodsFieldsProps<Hours>) {
  const { name, stored, getNewPeriod, addText } = props;
  const { value, setValue } = useField(name);
  const periods: readonly Hours[] = value;
  // Finds the period by reference, not by its times or id, so `old` must be the very object in the
  // current list. A copy would match nothing and the change would be lost.
  const replace = (old: Hours, changed: Hours) =>
    setValue(periods.map((period) => (period === old ? changed : period)));

  return (
    <View style={styles.periods}>
      {periods.map((period) => (
        <HoursFields
          key={keyOf(period)}
          testID="work-period"
          start={period.start}
          end={period.end}
          onChangeStart={(start) => replace(period, withStart(period, start))}
          onChangeEnd={(end) => replace(period, { ...period, end })}
          error={
            endsTooEarly(period, stored)
              ? loc.t('calendar_configuration_schedule_start_end_date_toaster_error')
              : undefined
          }
        >
          {isRepeating(period) && <QvIcon name={QvIcons.ActionRepeat} color="gray500" />}
          <QvIcon
            name={QvIcons.ActionClose}
            accessibilityLabel={loc.t('delete_generic')}
            testID="remove-period"
            onPress={() => setValue(periods.filter((each) => each !== period))}
          />
        </HoursFields>
      ))}
      <QvLink
        iconName={QvIcons.ActionPlus}
        emphasis="medium"
        disabled={!canAddPeriod(periods)}
        onPress={() => setValue([...periods, getNewPeriod(periods)])}
        testID="add-period"
      >
        {addText}
      </QvLink>
    </View>
  );
}

const styles = StyleSheet.create({ periods: { gap: 12 } });

/*
 * Lays out the form for a schedule's week, one section per day, each bound to its own form field.
 * useWeekForm owns the values and the saving; the sections read and write their field by the name
 * that fieldOf gives. The week passed in sets the days and their order, and serves as the stored
 * state that edits are compared with.
 */
import { StyleSheet, View } from 'react-native';

import { FormPage } from '@/components/saving/FormPage';
import { loc } from '@/core/localisation';
import { Roboto } from '@/design-system/ScaledText';

import { PeriodsFields } from '../hours/PeriodsFields';
import { createKey, getNextHours } from '../hours/periods';
import { fieldOf, useWeekForm } from './useWeekForm';
import type { WeekDay, WeekPeriod } from './week';

interface WeekFormProps {
  scheduleId: number;
  name: string;
  week: WeekDay[];
  /** Of the schedule: a new period offers them all. */
  services: number[];
}

export function WeekForm({ scheduleId, name, week, services }: WeekFormProps) {
  const { form, canSave } = useWeekForm(scheduleId, week);
  // An empty day gets 08:00 to 12:00; after a period that ends at 18:00 come 18:00 to 22:00. The
  // idDelete keeps the rows apart until the server has given an id.
  const getNewPeriod = (periods: readonly WeekPeriod[]): WeekPeriod => ({
    ...getNextHours(periods),
    services,
    idDelete: createKey('new'),
  });

  return (
    <FormPage form={form} title={name} isSaveDisabled={!canSave}>
      {week.map((day) => (
        <View key={day.dayOfWeek} style={styles.day} testID={`edit-weekday-${day.dayOfWeek}`}>
          <Roboto size="xl" color="gray600" accessibilityRole="header">
            {day.dayOfWeekName}
          </Roboto>
          <PeriodsFields
            name={fieldOf(day)}
            stored={day.workPeriodItems}
            getNewPeriod={getNewPeriod}
            addText={loc.t('anadir_horario')}
          />
        </View>
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({ day: { gap: 12 } });

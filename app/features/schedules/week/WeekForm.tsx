import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { trackEvent } from '@/analytics';
import { loc } from '@/core/localisation';
import { Roboto } from '@/design-system/ScaledText';
import { useLeaveQuestion } from '@/navigation/leaving';
import { SCREEN_KEY_WORK_PERIODS_EDIT } from '@/navigation/screens/schedules';
import { useMutation } from '@/store';
import { UPDATE_WORK_PERIODS } from '@/store/schedules/mutations';

import { FormPage } from '../FormPage';
import { PeriodsFields } from '../hours/PeriodsFields';
import { createKey, findFaults, getNextHours } from '../hours/periods';
import { useSaveAndLeave } from '../useSaveAndLeave';
import type { WeekDay, WeekPeriod } from './week';

interface WeekFormProps {
  scheduleId: number;
  name: string;
  storedWeek: WeekDay[];
  /** Of the schedule: a new period offers them all. */
  services: number[];
  /** What was typed before a save that has failed. */
  draft?: WeekDay[];
}

export function WeekForm({ scheduleId, name, storedWeek, services, draft }: WeekFormProps) {
  const [changed, setChanged] = useState(draft);
  const week = changed ?? storedWeek;
  const faults = new Map(
    week.flatMap(({ dayOfWeek, workPeriodItems }) => [
      ...findFaults(workPeriodItems, storedWeek[dayOfWeek]?.workPeriodItems ?? []),
    ]),
  );
  const { action: updateWorkPeriods } = useMutation(UPDATE_WORK_PERIODS);
  const { isSaving, saveAndLeave } = useSaveAndLeave();
  useLeaveQuestion(Boolean(changed) && !isSaving);

  const changeDay = (dayOfWeek: number, workPeriodItems: WeekPeriod[]) =>
    setChanged(
      week.map((day) => (day.dayOfWeek === dayOfWeek ? { ...day, workPeriodItems } : day)),
    );

  const newPeriod = (periods: readonly WeekPeriod[]): WeekPeriod => ({
    ...getNextHours(periods),
    services,
    idDelete: createKey('new'),
  });

  async function send() {
    await updateWorkPeriods({ variables: { scheduleId, input: week } });
    trackEvent('calendarDapp', 'timetableEditFinish');
  }
  const save = () =>
    saveAndLeave(send, {
      screenId: SCREEN_KEY_WORK_PERIODS_EDIT,
      params: { scheduleId, draft: week },
    });

  return (
    <FormPage
      title={name}
      onSave={save}
      isSaveDisabled={!changed || faults.size > 0}
      isSaving={isSaving}
    >
      {week.map(({ dayOfWeek, dayOfWeekName, workPeriodItems: periods }) => (
        <View key={dayOfWeek} style={styles.day} testID={`edit-weekday-${dayOfWeek}`}>
          <Roboto size="xl" color="gray600" accessibilityRole="header">
            {dayOfWeekName}
          </Roboto>
          <PeriodsFields
            periods={periods}
            faults={faults}
            onChange={(changed) => changeDay(dayOfWeek, changed)}
            onAdd={() => changeDay(dayOfWeek, [...periods, newPeriod(periods)])}
            addText={loc.t('anadir_horario')}
          />
        </View>
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({ day: { gap: 12 } });

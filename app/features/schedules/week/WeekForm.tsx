import { useState } from 'react';

import { trackEvent } from '@/analytics';
import { SCREEN_KEY_WORK_PERIODS_EDIT } from '@/navigation/screens/schedules';
import { useMutation } from '@/store';
import { UPDATE_WORK_PERIODS } from '@/store/schedules/mutations';

import { FormPage } from '../FormPage';
import { useLeaveQuestion } from '../useLeaveQuestion';
import { useSaveAndLeave } from '../useSaveAndLeave';
import { DayFields } from './DayFields';
import { findFaults } from './editDay';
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
  const faults = findFaults(week, storedWeek);
  const { action: updateWorkPeriods } = useMutation(UPDATE_WORK_PERIODS);
  const { isSaving, saveAndLeave } = useSaveAndLeave();
  const leave = useLeaveQuestion(Boolean(changed) && !isSaving);

  const changeDay = (dayOfWeek: number, workPeriodItems: WeekPeriod[]) =>
    setChanged(
      week.map((day) => (day.dayOfWeek === dayOfWeek ? { ...day, workPeriodItems } : day)),
    );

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
      onGoBack={leave}
      onSave={save}
      isSaveDisabled={!changed || faults.size > 0}
      isSaving={isSaving}
      testID="week-form"
    >
      {week.map((day) => (
        <DayFields
          key={day.dayOfWeek}
          day={day}
          faults={faults}
          services={services}
          onChange={(periods) => changeDay(day.dayOfWeek, periods)}
        />
      ))}
    </FormPage>
  );
}

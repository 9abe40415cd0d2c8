import { useState } from 'react';

import { DATE_FORMAT, format } from '@/core/dates';
import { loc } from '@/core/localisation';
import { InputFieldButton } from '@/design-system/fields/InputFieldButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvText } from '@/design-system/QvText';
import { useLeaveQuestion } from '@/navigation/leaving';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT } from '@/navigation/screens/schedules';
import { useMutation } from '@/store';
import { UPDATE_EXCEPTION } from '@/store/schedules/mutations';

import { FormPage, PendingPage } from '../FormPage';
import { useSaveAndLeave } from '../useSaveAndLeave';
import { getExceptionsForDate } from './byDate';
import { ExceptionHours, type ExceptionPeriod, findExceptionFaults } from './ExceptionHours';
import { type ExceptionData, useExceptionData } from './useExceptionData';

type Params = ScreenParams[typeof SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT];

export function ScheduleExceptionEdit(params: Params) {
  const data = useExceptionData(params.scheduleId ?? 0);
  if (data.status === 'ready') return <EditForm {...params} {...data.data} />;
  return (
    <PendingPage title={loc.t('edit_exceptions')} subtitle={params.scheduleName} fetched={data} />
  );
}

function EditForm({ week, exceptions, services, ...params }: Params & ExceptionData) {
  const { scheduleId = 0, scheduleName, date, draft } = params;
  const stored = getExceptionsForDate(date, exceptions);
  const [changed, setChanged] = useState(draft as ExceptionPeriod[] | undefined);
  const hours = changed ?? stored;

  const { action: updateException } = useMutation(UPDATE_EXCEPTION);
  const { isSaving, saveAndLeave } = useSaveAndLeave();
  useLeaveQuestion(Boolean(changed) && !isSaving);
  const input = { exceptionDate: date, exceptions: hours };
  const save = () =>
    saveAndLeave(() => updateException({ variables: { scheduleId, exceptionDate: date, input } }), {
      screenId: SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT,
      params: { ...params, draft: hours },
    });

  return (
    <FormPage
      title={loc.t('edit_exceptions')}
      subtitle={scheduleName}
      onSave={save}
      // Without any hours the date would only lose its exception: that is what deleting is for.
      isSaveDisabled={!changed || hours.length === 0 || findExceptionFaults(hours, stored).size > 0}
      isSaving={isSaving}
    >
      <QvText color="gray600">{loc.t('calendar_configuration_schedule_exceptions_descr')}</QvText>
      <InputFieldButton
        disabled
        label={loc.t('day_period')}
        value={format(date, DATE_FORMAT)}
        renderRight={<QvIcon name="action-calendar" />}
      />
      <ExceptionHours
        scheduleId={scheduleId}
        date={date}
        week={week}
        services={services}
        hours={hours}
        stored={stored}
        onChange={setChanged}
      />
    </FormPage>
  );
}

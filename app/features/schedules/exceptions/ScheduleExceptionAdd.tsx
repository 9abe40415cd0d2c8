import { useState } from 'react';
import { View } from 'react-native';

import { DateInput } from '@/components/inputs/dates/DateInput';
import { DATE_FORMAT_YYYY_MM_DD, format, now, parse } from '@/core/dates';
import { loc } from '@/core/localisation';
import { QvDivider } from '@/design-system/QvDivider';
import { QvText } from '@/design-system/QvText';
import { useHalfFilledBy } from '@/navigation/halfFilled';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_SCHEDULE_EXCEPTION_ADD } from '@/navigation/screens/schedules';
import { useMutation } from '@/store';
import { CREATE_EXCEPTION } from '@/store/schedules/mutations';

import { FormPage, PendingPage } from '../FormPage';
import { getPeriodText } from '../hours/times';
import { useSaveAndLeave } from '../useSaveAndLeave';
import { getExceptionsForDate } from './byDate';
import { ExceptionHours, type ExceptionPeriod, findExceptionFaults } from './ExceptionHours';
import { type ExceptionData, useExceptionData } from './useExceptionData';

type Params = ScreenParams[typeof SCREEN_KEY_SCHEDULE_EXCEPTION_ADD];

interface Draft {
  date: string;
  hours: ExceptionPeriod[];
}

export function ScheduleExceptionAdd(params: Params) {
  const data = useExceptionData(params.scheduleId ?? 0);
  if (data.status === 'ready') return <AddForm {...params} {...data.data} />;
  return (
    <PendingPage
      title={loc.t('create_new_exception')}
      subtitle={params.scheduleName}
      fetched={data}
    />
  );
}

const toDay = (date: Date | number) => format(date, DATE_FORMAT_YYYY_MM_DD);

function AddForm({ week, exceptions, services, ...params }: Params & ExceptionData) {
  const { scheduleId = 0, scheduleName, draft } = params;
  const [values, setValues] = useState(
    (draft as Draft | undefined) ?? { date: toDay(now()), hours: [] },
  );
  const { date, hours } = values;
  useHalfFilledBy(values);
  const existing = getExceptionsForDate(date, exceptions);
  const isTaken = existing.length > 0;

  const { action: createException } = useMutation(CREATE_EXCEPTION);
  const { isSaving, saveAndLeave } = useSaveAndLeave();
  const input = {
    exceptionDate: date,
    exceptions: hours.map(({ start, end, services: own }) => ({ start, end, services: own })),
  };
  const save = () =>
    saveAndLeave(() => createException({ variables: { scheduleId, input } }), {
      screenId: SCREEN_KEY_SCHEDULE_EXCEPTION_ADD,
      params: { ...params, draft: values },
    });

  return (
    <FormPage
      title={loc.t('create_new_exception')}
      subtitle={scheduleName}
      onSave={save}
      isSaveDisabled={isTaken || hours.length === 0 || findExceptionFaults(hours).size > 0}
      isSaving={isSaving}
    >
      <QvText color="gray600">{loc.t('calendar_configuration_schedule_exceptions_descr')}</QvText>
      <DateInput
        date={parse(date)}
        onConfirm={(picked) => setValues({ ...values, date: toDay(picked) })}
        hasError={isTaken}
        errorText={loc.t('calendar_configuration_schedule_exceptions_validation_error')}
        hasCaret={false}
        testID="exception-date"
      />
      {isTaken ? (
        existing.map((period, index) => (
          <View key={period.id}>
            {index > 0 && <QvDivider />}
            <QvText color="redDark">{getPeriodText(period)}</QvText>
          </View>
        ))
      ) : (
        <ExceptionHours
          scheduleId={scheduleId}
          date={date}
          week={week}
          services={services}
          hours={hours}
          onChange={(changed) => setValues({ ...values, hours: changed })}
        />
      )}
    </FormPage>
  );
}

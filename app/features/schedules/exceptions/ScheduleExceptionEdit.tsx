/*
 * Changes the hours of an existing exception, whose date is fixed and shown in a disabled field.
 * The form starts with the stored periods for that date. On saving, the server's current periods
 * are fetched once more and brought together with the attempt before the update is sent, since
 * they may have changed while the form was open.
 */
import { useWatch } from 'react-hook-form';

import { FetchedForm, FormPage } from '@/components/saving/FormPage';
import { formAbout } from '@/components/saving/formMemory';
import { withOthers } from '@/components/saving/othersChange';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { DATE_FORMAT, format } from '@/core/dates';
import { loc } from '@/core/localisation';
import { InputFieldButton } from '@/design-system/fields/InputFieldButton';
import { QvIcon } from '@/design-system/QvIcon';
import { QvText } from '@/design-system/QvText';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT } from '@/navigation/screens/schedules';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';
import { UPDATE_EXCEPTION } from '@/store/schedules/mutations';

import { endsTooEarly, haveSameHours } from '../hours/periods';
import { getHoursText } from '../hours/times';
import { getExceptionsForDate } from './byDate';
import { ExceptionHours, type ExceptionPeriod } from './ExceptionHours';
import { askForExceptions, type ExceptionData, useExceptionData } from './useExceptionData';

type Params = ScreenParams[typeof SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT];

interface Values {
  hours: ExceptionPeriod[];
}

const exceptionOf = formAbout<Values>('scheduleException');

export const ScheduleExceptionEdit = (params: Params) => (
  <FetchedForm
    title={loc.t('edit_exceptions')}
    subtitle={params.scheduleName}
    fetched={useExceptionData(params.scheduleId)}
  >
    {(data) => <EditForm {...data} params={params} />}
  </FetchedForm>
);

function EditForm({ exceptions, params, ...schedule }: ExceptionData & { params: Params }) {
  const { scheduleId = 0, scheduleName, date } = params;
  // The periods as loaded with the page: they are the form's starting point, and both
  // `endsTooEarly` and the fields get them as well.
  const stored = getExceptionsForDate(date, exceptions);
  const { action: updateException } = useMutation(UPDATE_EXCEPTION);
  const close = useCloseScreen();
  // The form is known by schedule and date together, so work on the 3rd is kept apart from work on
  // the 4th.
  const { form } = useSavedForm<Values>({
    about: exceptionOf(scheduleId, date),
    place: { screenId: SCREEN_KEY_SCHEDULE_EXCEPTION_EDIT, params },
    start: { hours: stored },
    onSaved: () => close(),
    async send(_, attempt) {
      // `stored` dates from when the page was loaded, so it can't stand in for the server's
      // present state here.
      const newest = { hours: await askForExceptions(scheduleId, date) };
      const describe = (_: string, periods?: ExceptionPeriod[]) => getHoursText(periods);
      // Periods are compared by `haveSameHours` and not by identity, as the fetched ones are new
      // objects even when nothing has changed.
      const ours = withOthers(attempt, newest, { isSame: haveSameHours, describe });
      // If the result has no `hours`, the server's newest are sent, so the update carries a list
      // and not undefined.
      const input = { exceptionDate: date, exceptions: ours.hours ?? newest.hours };
      // Comes right before the update, so an error in the steps above leaves nothing noted as
      // sent.
      attempt.noteSent();
      await updateException({ variables: { scheduleId, exceptionDate: date, input } });
    },
  });
  const hours = useWatch({ control: form.control, name: 'hours' });
  // Without any hours the date would only lose its exception: that is what deleting is for.
  const canSave = hours.length > 0 && !hours.some((period) => endsTooEarly(period, stored));

  // Saving needs valid hours and also something unsaved; a form just opened with its stored hours
  // has nothing to send.
  return (
    <FormPage
      form={form}
      title={loc.t('edit_exceptions')}
      subtitle={scheduleName}
      isSaveDisabled={!canSave || !form.saving.isUnsaved}
    >
      <QvText color="gray600">{loc.t('calendar_configuration_schedule_exceptions_descr')}</QvText>
      <InputFieldButton
        disabled
        label={loc.t('day_period')}
        value={format(date, DATE_FORMAT)}
        renderRight={<QvIcon name="action-calendar" />}
      />
      <ExceptionHours {...schedule} scheduleId={scheduleId} date={date} stored={stored} />
    </FormPage>
  );
}

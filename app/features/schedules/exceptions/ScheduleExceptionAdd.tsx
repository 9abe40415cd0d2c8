/*
 * Lets the user pick a date and enter hours that replace the usual ones, then creates the
 * exception. The loaded exceptions show at once whether a date is taken, and `send` asks the
 * server again before it creates anything. What was sent is remembered, so that a try whose answer
 * got lost can be recognised, finished or replaced by the next one.
 */
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { DateInput } from '@/components/inputs/dates/DateInput';
import { FetchedForm, FormPage } from '@/components/saving/FormPage';
import type { Memory } from '@/components/saving/formLife';
import { formAbout, useMemory } from '@/components/saving/formMemory';
import { FormWarning } from '@/components/saving/tellFailedSave';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { DATE_FORMAT_YYYY_MM_DD, format, now, parse } from '@/core/dates';
import { loc } from '@/core/localisation';
import { QvDivider } from '@/design-system/QvDivider';
import { QvText } from '@/design-system/QvText';
import type { ScreenParams } from '@/navigation/screens';
import { SCREEN_KEY_SCHEDULE_EXCEPTION_ADD } from '@/navigation/screens/schedules';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';
import { CREATE_EXCEPTION, DELETE_EXCEPTION } from '@/store/schedules/mutations';

import { endsTooEarly, haveSameHours } from '../hours/periods';
import { getPeriodText } from '../hours/times';
import { getExceptionsForDate } from './byDate';
import { ExceptionHours, type ExceptionPeriod } from './ExceptionHours';
import { askForExceptions, type ExceptionData, useExceptionData } from './useExceptionData';

type Params = ScreenParams[typeof SCREEN_KEY_SCHEDULE_EXCEPTION_ADD];

interface Values {
  /**
   * Written as YYYY-MM-DD by `toDay`, and sent in this form as `exceptionDate`.
   */
  date: string;
  hours: ExceptionPeriod[];
}

const newExceptionOf = formAbout<Values, Values>('newScheduleException');

const getSent = ({ sent }: Memory<Values, Values>) => sent;

export const ScheduleExceptionAdd = (params: Params) => (
  <FetchedForm
    title={loc.t('create_new_exception')}
    subtitle={params.scheduleName}
    fetched={useExceptionData(params.scheduleId)}
  >
    {(data) => <AddForm {...data} params={params} />}
  </FetchedForm>
);

const toDay = (date: Date | number) => format(date, DATE_FORMAT_YYYY_MM_DD);

function AddForm({ exceptions, params, ...schedule }: ExceptionData & { params: Params }) {
  const { scheduleId = 0, scheduleName } = params;
  const { action: createException } = useMutation(CREATE_EXCEPTION);
  const { action: deleteException } = useMutation(DELETE_EXCEPTION);
  const close = useCloseScreen();
  // Known by the schedule alone, as the date is a field that may still change.
  const about = newExceptionOf(scheduleId);
  const sentHours = useMemory(about, getSent)?.hours;
  const { form } = useSavedForm<Values, Values>({
    about,
    place: { screenId: SCREEN_KEY_SCHEDULE_EXCEPTION_ADD, params },
    start: { date: toDay(now()), hours: [] },
    isNew: true,
    onSaved: () => close(),
    async send({ date, hours }, { sent, noteSent }) {
      // An earlier try, which had no answer, has arrived: this one takes its place.
      if (sent && haveSameHours(await askForExceptions(scheduleId, sent.date), sent.hours)) {
        // The server already has exactly this, so there is nothing left to send. Going on would
        // delete and create the same exception again.
        if (sent.date === date && haveSameHours(sent.hours, hours)) return;
        noteSent(sent);
        // Deletes by the earlier date, not the new one: if the 3rd was sent and the 4th is wanted
        // now, the 3rd has to be cleared or both would remain. With an unchanged date, the check
        // below would refuse the form's own exception.
        await deleteException({ variables: { scheduleId, exceptionDate: sent.date } });
      }
      // Asked afresh, because the list loaded with the page may be outdated by now.
      if ((await askForExceptions(scheduleId, date)).length > 0) {
        throw new FormWarning(loc.t('calendar_configuration_schedule_exceptions_validation_error'));
      }
      // The periods' ids were made on the device and are left out.
      const input = {
        exceptionDate: date,
        exceptions: hours.map(({ start, end, services }) => ({ start, end, services })),
      };
      // Noted before the request: if its answer is lost, the next try can still compare these
      // values with what the server has.
      noteSent({ date, hours });
      await createException({ variables: { scheduleId, input } });
    },
  });
  const { date = '', hours = [] } = useWatch({ control: form.control }) as Values;
  function pick(picked: Date) {
    const day = toDay(picked);
    // A look at a day is no work that could get lost.
    if (hours.length === 0) form.saving.propose({ date: day });
    form.setValue('date', day);
  }
  const existing = getExceptionsForDate(date, exceptions);
  // Periods equal to those in the form or to those sent earlier don't block the date. If 09:00 to
  // 13:00 was sent without an answer and turns up in the list, the form stays usable instead of
  // reporting its own exception as a conflict.
  const isOurs = [hours, sentHours].some((own) => haveSameHours(existing, own));
  const isTaken = existing.length > 0 && !isOurs;

  return (
    <FormPage
      form={form}
      title={loc.t('create_new_exception')}
      subtitle={scheduleName}
      isSaveDisabled={
        isTaken || hours.length === 0 || hours.some((period) => endsTooEarly(period, []))
      }
    >
      <QvText color="gray600">{loc.t('calendar_configuration_schedule_exceptions_descr')}</QvText>
      <DateInput
        date={parse(date)}
        onConfirm={pick}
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
        <ExceptionHours {...schedule} scheduleId={scheduleId} date={date} />
      )}
    </FormPage>
  );
}

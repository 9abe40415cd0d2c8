import { useNavigation } from '@react-navigation/native';
import { getDefaultStore } from 'jotai';
import { useState } from 'react';

import { useFormSave } from '@/components/saving/useFormSave';
import { format, TIMEZONE_SAFE_ISO_FORMAT } from '@/core/dates';
import { rememberDoctor } from '@/core/forgetting';
import { setLastEvent, setSelectedDate } from '@/features/calendar/shared/atoms';
import { EVENT_TYPE } from '@/features/calendar/shared/constants';
import { handleSyncIssues } from '@/features/calendar/shared/syncIssues';
import { showFirstVisitSheetAtom } from '@/features/startGuide/shared/atoms';
import { popToScreen } from '@/navigation';
import { SCREEN_KEY_APPOINTMENT_FORM } from '@/navigation/screens/appointments';
import { SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useMutation } from '@/store';
import { UPDATE_APPOINTMENT } from '@/store/appointments/mutations';
import type { AppointmentFormValues, AppointmentRequest } from '@/store/appointments/requestTypes';

import type { LoadedFormProps } from '../AppointmentForm';
import { getCalendarDate, toRequestTime } from '../times';
import { useBooking } from './useBooking';
import { useOthersChange } from './useOthersChange';

type Answers = Pick<
  AppointmentRequest,
  'notifyPatient' | 'sendAdvanceAppointment' | 'recurrentOperationMode'
>;

interface Question {
  values: AppointmentFormValues;
  answers: Answers;
}

const nobodyTold: Answers = { notifyPatient: false, sendAdvanceAppointment: false };

const toRequest = ({ values, answers }: Question) =>
  ({
    ...values,
    ...answers,
    startDateTime: toRequestTime(values.startDateTime),
  }) as AppointmentRequest;

/** Saves the visit and shows it in the calendar. What a change of an existing one means is asked first. */
export function useSaveAppointment({ params, appointment }: LoadedFormProps) {
  const { book, noteSameTime } = useBooking(params.draft);
  const { action: update } = useMutation(UPDATE_APPOINTMENT);
  const checkForOthers = useOthersChange(appointment);
  const { isSaving, save } = useFormSave();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const [moved, setMoved] = useState<AppointmentFormValues>();
  const [oneOfSeries, setOneOfSeries] = useState<Question>();

  async function send(question: Question) {
    const input = toRequest(question);
    if (!appointment) return book(question.values, input);
    await checkForOthers(input);
    await update({ variables: { appointmentId: appointment.id, input } });
    return appointment.id;
  }

  async function sendAndShow(question: Question) {
    const isSameDoctor = rememberDoctor();
    const start = question.values.startDateTime;
    const id = await send(question);
    await handleSyncIssues();
    if (!isSameDoctor()) return;
    setSelectedDate(getCalendarDate(start));
    if (id) setLastEvent({ id, start, eventType: EVENT_TYPE.APPOINTMENT });
    // Who has gone elsewhere meanwhile stays there.
    if (navigation.isFocused()) popToScreen(SCREEN_KEY_CALENDAR);
    else close();
    if (params.showCreateVisitGuide) getDefaultStore().set(showFirstVisitSheetAtom, true);
  }

  const saveNow = (question: Question) =>
    save(() => sendAndShow(question), {
      screenId: SCREEN_KEY_APPOINTMENT_FORM,
      params: { ...params, draft: question.values },
    });

  const askForSeries = (question: Question) =>
    appointment && question.values.recurrentSettings ? setOneOfSeries(question) : saveNow(question);

  function submit(values: AppointmentFormValues) {
    const start = format(values.startDateTime, TIMEZONE_SAFE_ISO_FORMAT);
    if (appointment && start !== appointment.startDateTime) setMoved(values);
    else askForSeries({ values, answers: nobodyTold });
  }

  return {
    isSaving,
    submit,
    noteSameTime,
    /** While the user is asked whom to tell of the new time. */
    moved,
    closeMoved: () => setMoved(undefined),
    confirmMoved: (answers: Answers) => moved && askForSeries({ values: moved, answers }),
    /** While the user is asked how much of a series to change. */
    isOneOfSeries: oneOfSeries !== undefined,
    answerSeries(recurrentOperationMode?: 0 | 1) {
      setOneOfSeries(undefined);
      if (!oneOfSeries || recurrentOperationMode === undefined) return;
      const { values, answers } = oneOfSeries;
      saveNow({ values, answers: { ...answers, recurrentOperationMode } });
    },
  };
}

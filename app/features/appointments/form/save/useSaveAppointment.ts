/*
 * Holds the appointment form and carries out its save. `submit` forgets earlier answers and starts
 * the save, which reaches `send` and there either `book` or `change`. `change` may throw a
 * question instead of saving; the question lands in state, a dialog shows it, and the answer is
 * written to `answers` before `saveAgain` repeats the save. The move is asked about before the
 * series, and a second pass gets by each question because its answer is now there.
 */
import { getDefaultStore } from 'jotai';
import { useRef, useState } from 'react';
import type { Attempt } from '@/components/saving/attempt';
import { formAbout } from '@/components/saving/formMemory';
import type { Sent } from '@/components/saving/saveRecord';
import { Undecided } from '@/components/saving/tellFailedSave';
import { useSavedForm } from '@/components/saving/useSavedForm';
import { loc } from '@/core/localisation';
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
import { getInitialValues } from '../initialValues';
import { followStart } from '../recurrence/recurrence';
import { getCalendarDate, toRequestTime } from '../times';
import { bookVisit } from './bookVisit';
import { withNewestVisit } from './withNewestVisit';

const visitForm = formAbout<AppointmentFormValues, Sent<AppointmentRequest>>('visit');

interface Answers
  extends Pick<
    AppointmentRequest,
    'notifyPatient' | 'sendAdvanceAppointment' | 'recurrentOperationMode'
  > {
  /** The new time for which the user has said whom to tell. */
  movedTo?: string;
}

/**
 * Shared by all saves, so it must not be altered in place: the handlers below put a new object
 * into the ref instead.
 */
const nobodyTold: Answers = { notifyPatient: false, sendAdvanceAppointment: false };

interface Question {
  newStart?: Date | string;
  saveAgain: () => void;
}

/**
 * Made to be thrown: the save stops there, and `show` receives the question together with the
 * function that takes the save up again.
 */
const ask = (show: (question: Question) => void, newStart?: Date | string) =>
  new Undecided(loc.t('calendar_appointment_edition_modal_cta_change_appointment'), (saveAgain) =>
    show({ newStart, saveAgain }),
  );

/** Saves the visit and shows it in the calendar. What a change of an existing one means is asked first. */
export function useSaveAppointment(props: LoadedFormProps) {
  const { params, schedules } = props;
  /** Not what the server has told since: the form doesn't show that. */
  const [appointment] = useState(props.appointment);
  const { action: update } = useMutation(UPDATE_APPOINTMENT);
  const close = useCloseScreen();
  // A ref and not state, because `saveAgain` is called in the same handler that writes the answer,
  // before another render could bring a new state.
  const answers = useRef(nobodyTold);
  const [moved, setMoved] = useState<Question>();
  /** The question about the move, once it was answered: who closes the next one is back at it. */
  const confirmed = useRef<Question>(undefined);
  const [oneOfSeries, setOneOfSeries] = useState<Question>();

  function toRequest(values: AppointmentFormValues) {
    // `movedTo` only serves the check in `change` and is kept out of the request. The other
    // answers are spread after the form's values and so win over them.
    const { movedTo, ...given } = answers.current;
    const { recurrentSettings, startDateTime } = values;
    return {
      ...values,
      ...given,
      recurrentSettings: recurrentSettings && followStart(recurrentSettings, startDateTime),
      startDateTime: toRequestTime(startDateTime),
    } as AppointmentRequest;
  }

  async function change(
    id: number,
    values: AppointmentFormValues,
    attempt: Attempt<AppointmentFormValues>,
  ) {
    const opened = { params, schedules, appointment };
    const { visit, start } = await withNewestVisit(values, attempt, opened);
    const input = toRequest(visit);
    // Compared with where the visit stands on the server now, not where it stood when the form was
    // opened. If somebody else has moved it to 11:00 and the form left the time alone, both sides
    // are 11:00 and nobody is asked.
    const isMoved = input.startDateTime !== toRequestTime(start);
    // An answer counts only for the time it was given for. After an answer for 10:00, a visit that
    // ends up at 11:00 is asked about again.
    if (isMoved && answers.current.movedTo !== input.startDateTime) {
      throw ask(setMoved, visit.startDateTime);
    }
    // Compared with undefined because 0 is an answer too.
    if (visit.recurrentSettings && input.recurrentOperationMode === undefined) {
      throw ask(setOneOfSeries);
    }
    // Comes after both questions, so a try that ended in one isn't noted as sent.
    attempt.noteSent();
    await update({ variables: { appointmentId: id, input } });
    return { id, start: visit.startDateTime };
  }

  async function book(
    values: AppointmentFormValues,
    attempt: Attempt<AppointmentFormValues, Sent<AppointmentRequest>>,
  ) {
    // The owner is needed to search for a visit that has already arrived; 0 stands in where the
    // schedule isn't in the list.
    const owner = schedules.find(({ id }) => id === values.scheduleId)?.userId ?? 0;
    return { id: await bookVisit(toRequest(values), attempt, owner), start: values.startDateTime };
  }

  async function send(
    values: AppointmentFormValues,
    attempt: Attempt<AppointmentFormValues, Sent<AppointmentRequest>>,
  ) {
    const saved = appointment
      ? await change(appointment.id, values, attempt as Attempt<AppointmentFormValues>)
      : await book(values, attempt);
    // Awaited for new and changed visits alike, so `onSaved` comes after it.
    await handleSyncIssues();
    return saved;
  }

  const { form, isRestored, save } = useSavedForm({
    about: visitForm(
      appointment?.id ?? 'new',
      params.patientId,
      params.scheduleId,
      params.dateTime,
    ),
    place: { screenId: SCREEN_KEY_APPOINTMENT_FORM, params },
    start: getInitialValues(props),
    isNew: !appointment,
    send,
    onSaved({ id, start }) {
      // Who has gone elsewhere meanwhile stays there, and so does the calendar that they look at.
      close(() => {
        setSelectedDate(getCalendarDate(start));
        // The answer to a booking may lack an id. The calendar then still opens on the right day,
        // but no last event is set.
        if (id) setLastEvent({ id, start, eventType: EVENT_TYPE.APPOINTMENT });
        popToScreen(SCREEN_KEY_CALENDAR);
      });
      // Stands outside the callback given to `close`, so it doesn't depend on whether that one
      // runs.
      if (params.showCreateVisitGuide) getDefaultStore().set(showFirstVisitSheetAtom, true);
    },
  });

  return {
    form,
    isRestored,
    submit(values: AppointmentFormValues) {
      // Each press of the save button asks afresh. A repeat through `saveAgain` must not pass
      // here, or the answer just given would be lost.
      answers.current = nobodyTold;
      confirmed.current = undefined;
      return save(values);
    },
    /** While the user is asked whom to tell of the new time. */
    moved,
    closeMoved: () => setMoved(undefined),
    confirmMoved(given: Answers) {
      setMoved(undefined);
      // `moved` is still the question of this render, although its state has just been cleared.
      if (!moved?.newStart) return;
      confirmed.current = moved;
      // Written in the request's format, since `change` compares it with the request's start as it
      // is.
      answers.current = { ...given, movedTo: toRequestTime(moved.newStart) };
      moved.saveAgain();
    },
    /** While the user is asked how much of a series to change. */
    isOneOfSeries: oneOfSeries !== undefined,
    answerSeries(recurrentOperationMode?: 0 | 1) {
      setOneOfSeries(undefined);
      // Closed without an answer: the question about the move comes back if it was answered
      // before, otherwise this sets undefined and the save stays undone.
      if (recurrentOperationMode === undefined) return setMoved(confirmed.current);
      // Adds to the earlier answers, so what was said about telling the patient of the move is
      // kept.
      answers.current = { ...answers.current, recurrentOperationMode };
      oneOfSeries?.saveAgain();
    },
  };
}

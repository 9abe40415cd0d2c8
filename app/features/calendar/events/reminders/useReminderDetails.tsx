/*
 * Loads a reminder and prepares its details view along with the actions to edit it, delete it or
 * switch its done status. Changes to the server go through `change`, which closes the sheet
 * whatever the outcome, while editing only switches the sheet to the form. If the reminder was
 * opened outside the calendar, the calendar is brought up behind it once the data is there.
 */
import { trackEvent } from '@/analytics';
import { useOneAtATime } from '@/components/saving/useOneAtATime';
import type { SwitchView } from '@/components/sheets/frames/NavigationContainer';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { hideBottomSheet } from '@/components/sheets/show';
import { useHideSheet } from '@/components/sheets/useHideSheet';
import { useOnChange } from '@/core/effects';
import { loc } from '@/core/localisation';
import { logErrorFromException } from '@/core/logger';
import { tellNetworkFailure } from '@/core/logger/networkFailure';
import { setLastEvent, setSelectedDate } from '@/features/calendar/shared/atoms';
import { EVENT_TYPE } from '@/features/calendar/shared/constants';
import { getEventDateText } from '@/features/calendar/shared/eventTexts';
import { PatientPanel } from '@/features/patients/shared/PatientPanel';
import { openScreenWithPush } from '@/navigation';
import { unlessUnsaved } from '@/navigation/leaving';
import { SCREEN_KEY_PATIENT_DETAILS } from '@/navigation/screens/patients';
import { SCREEN_KEY_CALENDAR } from '@/navigation/screens/shell';
import { useMutation, useQuery } from '@/store';
import { askNow } from '@/store/askNow';

import {
  GET_REMINDER,
  REMOVE_REMINDER,
  type Reminder,
  SET_REMINDER_DONE,
  SET_REMINDER_UNDONE,
} from '../../requests/reminders';
import type { EventItem } from '../details/EventDetails';
import { useFailedDetails } from '../details/useFailedDetails';
import { useShowSkeleton } from '../details/useShowSkeleton';
import { REMINDER_FORM } from '../views';

export interface ReminderDetailsProps {
  id?: number;
  switchView: SwitchView;
  /** How long the details wait for the server after a save, in ms. */
  delay?: number;
  shouldNavigateToCalendar?: boolean;
}

export function useReminderDetails({
  id = 0,
  switchView,
  delay,
  shouldNavigateToCalendar = false,
}: ReminderDetailsProps) {
  // An id of 0 stands for none: the query is skipped, and without a reminder the details stay in
  // their loading state.
  const event = useQuery(GET_REMINDER, { variables: { id }, skip: !id });
  const failed = useFailedDetails(SHEETS_IDS.REMINDER, event);
  const { action: setDone } = useMutation(SET_REMINDER_DONE);
  const { action: setUndone } = useMutation(SET_REMINDER_UNDONE);
  const { action: remove } = useMutation(REMOVE_REMINDER);
  // Deletion and done status share this runner, and while it runs the details count as loading.
  const { isRunning, run } = useOneAtATime();
  // After a save the form passes a delay of 300 ms, during which data that is already loaded still
  // counts as loading. Without a delay this is false from the start.
  const isJustSaved = useShowSkeleton(delay);
  const hideSheet = useHideSheet(SHEETS_IDS.REMINDER);
  const reminder = event.data?.reminder;
  const isLoaded = Boolean(reminder) && !event.loading;

  // Waits for the loaded reminder, because the calendar needs its start to know which day to show.
  const isToShow = shouldNavigateToCalendar && isLoaded;
  useOnChange(isToShow, () => {
    if (isToShow && reminder) showCalendar(reminder);
  });

  /** Either way the sheet closes; the store has told about a refusal. */
  const change = (send: () => Promise<unknown>, errorMessageOrigin: string) =>
    run(async () => {
      // The failure is caught here and not passed on, so that the sheet is hidden after it as
      // well.
      try {
        await send();
      } catch (errorFromExceptionValue) {
        tellNetworkFailure(errorFromExceptionValue);
        logErrorFromException({ errorFromExceptionValue, errorMessageOrigin });
      }
      await hideSheet();
    }, tellNetworkFailure);

  function changeDoneStatus() {
    const variables = { id, input: { id } };
    // The state to reach, fixed before the request goes out so that the server's answer can be
    // compared with it. A missing `done` counts as not done.
    const isDone = !reminder?.done;
    trackEvent('dappReminders', isDone ? 'markAsDone' : 'markAsNotDone');
    return change(async () => {
      try {
        await (isDone ? setDone : setUndone)({ variables });
      } catch (failure) {
        // It may have arrived all the same: whoever were told to try again would take it back.
        const newest = await askNow(GET_REMINDER, { id }).catch(() => undefined);
        // Say the user marks it as done and the request fails. If the server now says `done:
        // true`, the change did arrive and the failure is dropped. If it says `false`, or can't be
        // asked either, the first failure is thrown on to `change`, which reports it.
        if (newest?.reminder?.done !== isDone) throw failure;
      }
    }, 'EDIT_REMINDER_ERROR');
  }

  function onPressDelete() {
    trackEvent('dappReminders', 'deletion');
    // Unlike the done status, a failed deletion isn't checked against the server: it is reported
    // straight away.
    return change(() => remove({ variables: { id } }), 'REMOVE_REMINDER_ERROR');
  }

  function onPressEdit() {
    trackEvent('dappReminders', 'edit');
    // The loaded reminder goes along, so the form begins with its values and its id. Before it is
    // loaded, a press does nothing but track.
    if (reminder) switchView(REMINDER_FORM, { reminder });
  }

  return {
    title: reminder?.title ?? '',
    sections: [{ title: loc.t('reminder_details'), items: reminder ? listItems(reminder) : [] }],
    textCTA: loc.t(reminder?.done ? 'reminders_undone_reminder_CTA' : 'reminders_done'),
    failed,
    isLoading: event.loading || !reminder || isRunning || isJustSaved,
    changeDoneStatus,
    onPressDelete,
    onPressEdit,
  };
}

function showCalendar({ id, start }: Reminder) {
  // The calendar may stay closed when unsaved work is in the way. The selected date and last event
  // are then left alone.
  const isShown = unlessUnsaved(() => openScreenWithPush(SCREEN_KEY_CALENDAR));
  if (!isShown || !start) return;
  setSelectedDate(start);
  setLastEvent({ id, start, eventType: EVENT_TYPE.REMINDER });
}

function listItems({ start, title, description, patient }: Reminder): EventItem[] {
  const { dateText, hourText } = getEventDateText({ start: start ?? '' });
  const items: EventItem[] = [{ icon: 'ActionClock', title: dateText, subtitle: hourText }];
  // The description is shown only beneath a title, as its subtitle.
  if (title) items.push({ icon: 'ContentBubbleChat', title, subtitle: description });
  if (patient) {
    items.push({
      icon: 'HumanUserFilled',
      content: <PatientPanel patient={patient} />,
      // The row leads to the patient's own screen.
      onPress: () => openPatient(patient.id),
    });
  }
  return items;
}

async function openPatient(patientId: number) {
  // The sheet has to be gone before the patient's screen is pushed.
  await hideBottomSheet(SHEETS_IDS.REMINDER);
  openScreenWithPush(SCREEN_KEY_PATIENT_DETAILS, { patientId });
}

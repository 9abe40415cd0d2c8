/*
 * Runs the reminder form from its first values to the saved reminder, for new and existing ones
 * alike. `useSavedForm` holds the form and calls back into `send`, which builds the request and
 * leaves it to `saveRecord` to create or change the record. An existing reminder is first read
 * again and merged with the edits. After a save the sheet turns to the details and the calendar
 * moves to the reminder.
 */
import { trackEvent } from '@/analytics';
import type { Attempt, Changes } from '@/components/saving/attempt';
import { isSameValue } from '@/components/saving/formLife';
import { formAbout } from '@/components/saving/formMemory';
import { withOthers } from '@/components/saving/othersChange';
import { type Sent, saveRecord } from '@/components/saving/saveRecord';
import { useSavedForm } from '@/components/saving/useSavedForm';
import type { SwitchView } from '@/components/sheets/frames/NavigationContainer';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { useHideSheet } from '@/components/sheets/useHideSheet';
import { formatMoment, now, parse, toServerTime } from '@/core/dates';
import { loc } from '@/core/localisation';
import { EVENT_TYPE } from '@/features/calendar/shared/constants';
import { useMutation } from '@/store';
import { askNow } from '@/store/askNow';
import { useGetDoctor } from '@/store/user/useGetDoctor';

import {
  CREATE_REMINDER,
  GET_REMINDER,
  type LinkedPatient,
  type Reminder,
  type ReminderRequest,
  UPDATE_REMINDER,
} from '../../requests/reminders';
import { findAlikeEvents } from '../findAlikeEvents';
import { moveCalendarTo } from '../moveCalendarTo';
import { REMINDER_DETAILS, REMINDER_FORM } from '../views';

export interface ReminderValues {
  title: string;
  description: string;
  start: Date;
  patient: LinkedPatient | null;
}

export interface ReminderFormProps {
  /** What the form begins with; without an id a new one. */
  reminder?: Partial<Reminder>;
  switchView: SwitchView;
}

/** For the server to tell of the change. */
const DETAILS_DELAY = 300;

const reminderForm = formAbout<ReminderValues, Sent<ReminderRequest>>('reminder');

/**
 * Gives every field a value, so the form and the merge work with the same shape. A reminder
 * without a start gets the present moment.
 */
const readValues = (reminder?: Partial<Reminder> | null): ReminderValues => ({
  title: reminder?.title ?? '',
  description: reminder?.description ?? '',
  start: reminder?.start ? parse(reminder.start) : now(),
  patient: reminder?.patient ?? null,
});

type Value = ReminderValues[keyof ReminderValues];

function describe(value?: Value) {
  if (value instanceof Date) return formatMoment(value);
  return typeof value === 'object' ? `${value?.firstName} ${value?.lastName}` : (value ?? '');
}

/** A patient is told in more or fewer words, and a moment in finer steps than the server keeps. */
function identify(value?: Value) {
  // Compares moments in the form in which they are sent.
  if (value instanceof Date) return toServerTime(value);
  // Patients are compared by id alone: a row from the list and the linked patient with id 7 are
  // the same, however many fields each has. No patient gives `undefined`.
  return typeof value === 'object' ? value?.id : value;
}

export function useReminderForm({ reminder, switchView }: ReminderFormProps) {
  const id = reminder?.id;
  const { doctorId = 0 } = useGetDoctor();
  const { action: createReminder } = useMutation(CREATE_REMINDER);
  const { action: updateReminder } = useMutation(UPDATE_REMINDER);
  const hideSheet = useHideSheet(SHEETS_IDS.REMINDER);

  /** The server takes the whole reminder: what was not edited here goes back as others have left it. */
  async function withNewest(changes: Changes<ReminderValues>, known: number) {
    // Asked anew, as the reminder the form began with may be out of date by now. If this fails,
    // nothing is sent.
    const theirs = readValues((await askNow(GET_REMINDER, { id: known })).reminder);
    const ours = withOthers(changes, theirs, {
      describe: (_, value) => describe(value),
      isSame: (one, other) => isSameValue(identify(one), identify(other)),
    });
    // Ours has to come last to win. With only the title edited, the title is ours while start,
    // notes and patient are the server's.
    return { ...theirs, ...ours };
  }

  async function send(
    typed: ReminderValues,
    attempt: Attempt<ReminderValues, Sent<ReminderRequest>>,
  ) {
    if (!id) trackEvent('dappReminders', 'creation');
    const values = id ? await withNewest(attempt, id) : typed;
    const start = toServerTime(values.start);
    // The server leaves out blanks around the title: who looks for it later has to know it as it is there.
    const title = values.title.trim();
    // Title and start must follow the spread, or the untrimmed title and the raw `Date` would be
    // sent.
    const input = { ...values, title, start, patientId: values.patient?.id };
    const savedId = await saveRecord(input, attempt, {
      id,
      // A match needs the same minute and exactly the same text. No schedules are given, so it
      // looks through all of the doctor's.
      findAlike: ({ start: at, title: text }) =>
        findAlikeEvents({ type: EVENT_TYPE.REMINDER, doctorId, start: at, text }),
      create: async (created) =>
        (await createReminder({ variables: { input: created } })).data?.createReminder?.id,
      change: (known, changed) =>
        updateReminder({ variables: { id: known, input: { id: known, ...changed } } }),
    });
    // Returns the start that was sent, which after a merge may differ from the typed one.
    return { id: savedId, start };
  }

  // A new reminder has no id to be known by, so the values it began with serve as its key instead.
  return useSavedForm({
    about: reminderForm(id ?? JSON.stringify(reminder)),
    place: { sheetId: SHEETS_IDS.REMINDER, payload: { initialRoute: REMINDER_FORM, reminder } },
    start: readValues(reminder),
    isNew: !id,
    // A start that has passed is left out and the rest is kept: 10:00 is dropped at 10:05 but
    // stays at 9:55.
    renew: ({ start, ...left }) => (start && start > now() ? { ...left, start } : left),
    // A title of blanks alone counts as missing, since `send` trims it to nothing.
    validate: ({ title }) => ({
      title: title.trim() ? undefined : loc.t('field_required_generic'),
    }),
    send,
    onSaved(saved) {
      // Without its id there are no details to show.
      if (!saved.id) return void hideSheet();
      // The delay keeps the details in their loading state until the server has caught up.
      switchView(REMINDER_DETAILS, { id: saved.id, delay: DETAILS_DELAY });
      moveCalendarTo({ id: saved.id, start: saved.start, eventType: EVENT_TYPE.REMINDER });
    },
  });
}

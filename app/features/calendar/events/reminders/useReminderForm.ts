import { trackEvent } from '@/analytics';
import { useFormSave } from '@/components/saving/useFormSave';
import type { SwitchView } from '@/components/sheets/frames/NavigationContainer';
import { SHEETS_IDS } from '@/components/sheets/ids';
import { now, parse, toServerTime } from '@/core/dates';
import { rememberDoctor } from '@/core/forgetting';
import { loc } from '@/core/localisation';
import { EVENT_TYPE } from '@/features/calendar/shared/constants';
import { useMutation } from '@/store';

import {
  CREATE_REMINDER,
  type LinkedPatient,
  type Reminder,
  UPDATE_REMINDER,
} from '../../requests/reminders';
import { showInCalendar } from '../showInCalendar';
import { REMINDER_DETAILS, REMINDER_FORM } from '../views';

export interface ReminderValues {
  title: string;
  description: string;
  start: Date;
  patient: LinkedPatient | null;
}

export interface ReminderFormProps {
  /** None for a new one; without an id for one whose first save has failed. */
  reminder?: Partial<Reminder>;
  switchView: SwitchView;
}

/** For the server to tell of the change. */
const DETAILS_DELAY = 300;

export function useReminderForm({ reminder, switchView }: ReminderFormProps) {
  const id = reminder?.id;
  const { action: createReminder } = useMutation(CREATE_REMINDER);
  const { action: updateReminder } = useMutation(UPDATE_REMINDER);
  const { isSaving, save } = useFormSave();

  const initialValues: ReminderValues = {
    title: reminder?.title ?? '',
    description: reminder?.description ?? '',
    start: reminder?.start ? parse(reminder.start) : now(),
    patient: reminder?.patient ?? null,
  };

  const validate = ({ title }: ReminderValues) => ({
    title: title.trim() ? undefined : loc.t('field_required_generic'),
  });

  async function saveAndShow(values: ReminderValues) {
    if (!id) trackEvent('dappReminders', 'creation');
    const isSameDoctor = rememberDoctor();
    const start = toServerTime(values.start);
    const input = { ...values, start, patientId: values.patient?.id };
    let savedId = id;
    if (id) await updateReminder({ variables: { id, input: { id, ...input } } });
    else savedId = (await createReminder({ variables: { input } })).data?.createReminder?.id;

    switchView(REMINDER_DETAILS, { id: savedId, delay: DETAILS_DELAY });
    if (!isSameDoctor() || !savedId) return;
    showInCalendar({ id: savedId, start, eventType: EVENT_TYPE.REMINDER });
  }

  const onSubmit = (values: ReminderValues) =>
    save(() => saveAndShow(values), {
      sheetId: SHEETS_IDS.REMINDER,
      payload: {
        initialRoute: REMINDER_FORM,
        reminder: { id, ...values, start: toServerTime(values.start) },
      },
    });

  return { initialValues, isSaving, onSubmit, validate };
}

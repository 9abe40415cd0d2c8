/*
 * Brings the form's values together with the visit as the server has it just before a change is
 * saved. The newest visit is fetched first, and a deleted or cancelled one ends the save with a
 * warning. The opened and the newest visit then pass through the same `getInitialValues`, so that
 * they can be compared field by field. Fields that differ come from the newest visit, and what
 * `withOthers` gives is laid over them.
 */
import { equal } from '@wry/equality';
import type { Changes } from '@/components/saving/attempt';
import { withOthers } from '@/components/saving/othersChange';
import { FormWarning } from '@/components/saving/tellFailedSave';
import { handleStatus } from '@/core/appointmentStatus';
import { formatMoment } from '@/core/dates';
import { loc, type TranslationKey } from '@/core/localisation';
import { isNotFound } from '@/core/logger';
import { GET_APPOINTMENT_FOR_EDITION } from '@/store/appointments/queries';
import type { AppointmentFormValues } from '@/store/appointments/requestTypes';
import { askNow } from '@/store/askNow';
import { noteChange } from '@/store/freshness/changes';

import type { LoadedFormProps } from '../AppointmentForm';
import { getInitialValues } from '../initialValues';
import { isSameSeries } from '../recurrence/recurrence';

/** What the form decides: a corrected phone number, say, makes no other visit. */
const decisions = {
  startDateTime: 'day_period',
  scheduleId: 'calendario',
  services: 'visits_report_results_services',
  voucher: 'vouchers_appointment_modal_title',
  voucherId: 'vouchers_appointment_modal_title',
  voucherTypeId: 'vouchers_appointment_modal_title',
  roomId: 'rooms_create_appointment_room_title',
  communicationChannelId: 'app_online_consultation_settings_main_title_singular_channel',
  recurrentSettings: 'recurring_visits',
  comments: 'ehr_secretary_comments',
} satisfies Partial<Record<keyof AppointmentFormValues, TranslationKey>>;

type Decision = keyof typeof decisions;

/** Of a record that it names by an id, only the form knows more. */
const texts: Partial<{ [Name in Decision]: (value: AppointmentFormValues[Name]) => string }> = {
  comments: (comments) => comments ?? '',
  services: (services) => services.map(({ name }) => name).join(', '),
  startDateTime: formatMoment,
};

/**
 * A field without an entry in `texts` is named by its label alone, as `roomId` is. Services named
 * A and B give the label followed by ": A, B".
 */
function describe(name: string, value: unknown) {
  const label = loc.t(decisions[name as Decision]);
  const text = texts[name as Decision]?.(value as never);
  return text === undefined ? label : `${label}: ${text}`;
}

/**
 * The change is noted before the throw, since nothing after it would run. The return type `never`
 * lets the callers go on as if the case were excluded.
 */
function tell(text: TranslationKey): never {
  noteChange(['visits']);
  throw new FormWarning(loc.t(text));
}

async function readNewest(id: number) {
  // Only a visit that isn't found gets its own warning; other failures pass through unchanged.
  const data = await askNow(GET_APPOINTMENT_FOR_EDITION, { id }).catch((failure) => {
    if (isNotFound(failure)) tell('appointment_deleted_meanwhile');
    throw failure;
  });
  const newest = data?.AppointmentForEdition;
  if (!newest) throw new Error(loc.t('mobile_app_doctors_general_error_message'));
  if (handleStatus(newest.status).isCanceled) tell('appointment_cancelled_meanwhile');
  return newest;
}

/**
 * A save replaces the whole visit: what somebody else has changed of it since the form was opened stays, unless
 * it was changed here too. Gives the visit as it will be, and when it takes place until then.
 */
export async function withNewestVisit(
  values: AppointmentFormValues,
  changes: Changes<AppointmentFormValues>,
  { appointment, schedules }: LoadedFormProps,
) {
  const newest = await readNewest(appointment?.id ?? 0);
  // Both get empty params, so the values this screen was opened with can't enter either side.
  const [opened, theirs] = [appointment, newest].map((visit) =>
    getInitialValues({ params: {}, schedules, appointment: visit }),
  ) as [AppointmentFormValues, AppointmentFormValues];
  const sentSeries = changes.tries.map(({ recurrentSettings }) => recurrentSettings);
  const isStored = (series: (typeof sentSeries)[number]) =>
    isSameSeries(series, theirs.recurrentSettings, theirs.startDateTime);
  // A series that this form sent in an earlier try may already be stored. Its own object is then
  // put in place of the server's, so that the comparisons below see the form's wording of it.
  theirs.recurrentSettings = sentSeries.find(isStored) ?? theirs.recurrentSettings;
  // Compared with the opened visit, not with the form. Room 1 at opening and room 2 now is listed
  // here; a comment that only this form has changed is not, and stays as typed.
  const ofOthers = (Object.keys(decisions) as Decision[]).filter(
    (name) => !equal(opened[name], theirs[name]),
  );
  const merged = withOthers(changes, theirs, { describe });
  // Later spreads win: first the form's values, then what others have changed, then the outcome of
  // `withOthers`, which therefore has the last word on a field changed on both sides.
  return {
    start: theirs.startDateTime,
    visit: {
      ...values,
      ...Object.fromEntries(ofOthers.map((name) => [name, theirs[name]])),
      ...merged,
    } as AppointmentFormValues,
  };
}

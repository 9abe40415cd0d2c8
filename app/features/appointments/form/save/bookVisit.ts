/*
 * Books a new visit in such a way that a repeated try can find what an earlier one has already
 * made. `bookVisit` gives `saveRecord` a search for visits like the one sent, a way to create and
 * a way to change. If an earlier try sent a different series, that one is looked for and cancelled
 * first. What was sent before comes in with the attempt; nothing is remembered here.
 */
import { equal } from '@wry/equality';

import type { Attempt } from '@/components/saving/attempt';
import { findArrived, type Sent, saveRecord } from '@/components/saving/saveRecord';
import { handleStatus } from '@/core/appointmentStatus';
import { addDays, type DateInput, format } from '@/core/dates';
import { getStoreClient } from '@/store';
import {
  CANCEL_APPOINTMENT,
  CREATE_APPOINTMENT,
  UPDATE_APPOINTMENT,
} from '@/store/appointments/mutations';
import { GET_APPOINTMENTS_FOR_DATE_TIME } from '@/store/appointments/queries';
import type { AppointmentFormValues, AppointmentRequest } from '@/store/appointments/requestTypes';
import { askNow } from '@/store/askNow';

import { getTimes, toRequestTime } from '../times';

const timeOfDay = (start: DateInput) => format(start, 'HH:mm');

/** The patient's visits that begin there at that time, the first one first. */
const findAlike = (scheduleOwnerId: number) => async (input: AppointmentRequest) => {
  const { scheduleId, patientId, startDateTime, services, recurrentSettings } = input;
  const { start, end = start } = getTimes(startDateTime, services);
  // A series begins on the first of its own weekdays, which may come later.
  const days = recurrentSettings ? 7 * (recurrentSettings.interval ?? 1) : 0;
  // The window runs from the visit's start to its end plus `days`: an interval of 2 adds 14 days,
  // a series without an interval 7, a single visit 0.
  const question = {
    start,
    end: toRequestTime(addDays(end, days)),
    scheduleId,
    scheduleOwnerId,
  };
  const { getAppointmentByDateTime } = await askNow(GET_APPOINTMENTS_FOR_DATE_TIME, question);
  // Only the time of day is compared, since the first visit of a series may fall on a later day
  // than the one asked for. Cancelled visits are left out, so a series that was taken back isn't
  // found again.
  return (getAppointmentByDateTime?.events ?? [])
    .filter(
      (event) =>
        event.patient?.id === patientId &&
        event.scheduleId === scheduleId &&
        event.start &&
        timeOfDay(event.start) === timeOfDay(start) &&
        !handleStatus(event.status).isCanceled,
    )
    .sort((one, other) => `${one.start}`.localeCompare(`${other.start}`))
    .map(({ id }) => id);
};

const THIS_AND_FOLLOWING = 1 as const;

/** Books a new visit, or a series of them, and gives the id of the first. */
export async function bookVisit(
  visit: AppointmentRequest,
  { sent, noteSent }: Attempt<AppointmentFormValues, Sent<AppointmentRequest>>,
  scheduleOwnerId: number,
) {
  const client = await getStoreClient();
  const find = findAlike(scheduleOwnerId);

  /** Another series can't be made of one that has arrived: its visits would stay. */
  async function takeBack(earlier: Sent<AppointmentRequest>) {
    // Undefined means that the earlier try never arrived, so there is nothing to cancel.
    const appointmentId = await findArrived(earlier, find);
    if (appointmentId === undefined) return;
    noteSent(earlier);
    const input = { reason: 0, sendAdvanceAppointment: false } as const;
    const variables = {
      appointmentId: Number(appointmentId),
      notifyPatient: false,
      recurrentMode: THIS_AND_FOLLOWING,
      input,
    };
    await client.mutate({ mutation: CANCEL_APPOINTMENT, variables });
  }

  // An earlier try without a series leaves this undefined. It is then not taken back but handed on
  // to `saveRecord` as `sent`.
  const sentSeries = sent?.input.recurrentSettings;
  const isOtherSeries = sentSeries && !equal(sentSeries, visit.recurrentSettings);
  // Awaited, so that a failed cancellation ends the save before a second series is made.
  // Afterwards `sent` is withheld, since its visits have just been cancelled.
  if (isOtherSeries) await takeBack(sent);
  return saveRecord(visit, isOtherSeries ? { noteSent } : { sent, noteSent }, {
    findAlike: find,
    async create(input) {
      const { data } = await client.mutate({ mutation: CREATE_APPOINTMENT, variables: { input } });
      return data?.appointment?.id;
    },
    async change(appointmentId, changed) {
      const recurrentOperationMode = changed.recurrentSettings ? THIS_AND_FOLLOWING : undefined;
      const input = { ...changed, recurrentOperationMode } as const;
      await client.mutate({ mutation: UPDATE_APPOINTMENT, variables: { appointmentId, input } });
    },
  });
}

import { equal } from '@wry/equality';

import type { Attempt } from '@/components/saving/useSavedForm';
import { handleStatus } from '@/core/appointmentStatus';
import { getStoreClient } from '@/store';
import { CREATE_APPOINTMENT, UPDATE_APPOINTMENT } from '@/store/appointments/mutations';
import { GET_APPOINTMENTS_FOR_DATE_TIME } from '@/store/appointments/queries';
import type { AppointmentFormValues, AppointmentRequest } from '@/store/appointments/requestTypes';

import type { SameTime } from '../schedule/SameTimePanel';
import { toRequestTime } from '../times';

/** A new visit that was sent and may have been booked, since no answer came. */
export interface SentVisit {
  input: AppointmentRequest;
  /** What stood at its time before. */
  before?: SameTime;
  /** Once it was found. */
  id?: number;
}

/** A visit that was there before is never taken for it: where nobody knows what was there, none is. */
async function find({ input, before }: SentVisit) {
  if (!before) return undefined;
  const client = await getStoreClient();
  const { data } = await client.query({
    query: GET_APPOINTMENTS_FOR_DATE_TIME,
    variables: before.question,
    fetchPolicy: 'no-cache',
  });
  return data?.getAppointmentByDateTime?.events?.find(
    ({ id, patient, scheduleId, start, status }) =>
      !before.visitIds.includes(id) &&
      patient?.id === input.patientId &&
      scheduleId === input.scheduleId &&
      start &&
      toRequestTime(start) === input.startDateTime &&
      !handleStatus(status).isCanceled,
  )?.id;
}

/**
 * Books a new visit and gives its id. Where no answer came the next try looks for the visit first, and
 * changes it if need be, so that nobody is booked twice.
 */
export async function bookVisit(
  input: AppointmentRequest,
  { sent, noteSent }: Attempt<AppointmentFormValues, SentVisit>,
  sameTime?: SameTime,
) {
  const client = await getStoreClient();
  const id = sent && (sent.id ?? (await find(sent)));
  if (id) {
    // A change whose answer got lost too is sent again in any case.
    const isAsSent = !sent.id && equal(sent.input, input);
    if (isAsSent) return id;
    noteSent({ ...sent, id });
    const recurrentOperationMode = input.recurrentSettings ? 1 : undefined;
    const changed = { ...input, recurrentOperationMode } as const;
    const variables = { appointmentId: id, input: changed };
    await client.mutate({ mutation: UPDATE_APPOINTMENT, variables });
    return id;
  }
  const { start, scheduleId } = sameTime?.question ?? {};
  const isKnown = start === input.startDateTime && scheduleId === input.scheduleId;
  noteSent({ input, before: isKnown ? sameTime : undefined });
  const { data } = await client.mutate({ mutation: CREATE_APPOINTMENT, variables: { input } });
  return data?.appointment?.id;
}

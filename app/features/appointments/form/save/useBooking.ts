import { equal } from '@wry/equality';
import { useRef } from 'react';

import { handleStatus } from '@/core/appointmentStatus';
import { RefusedError } from '@/core/logger';
import { useLazyQuery, useMutation } from '@/store';
import { CREATE_APPOINTMENT, UPDATE_APPOINTMENT } from '@/store/appointments/mutations';
import { GET_APPOINTMENTS_FOR_DATE_TIME } from '@/store/appointments/queries';
import type { AppointmentRequest } from '@/store/appointments/requestTypes';
import type { ScheduleForBooking } from '@/store/schedules/types';

import { getTimes, toRequestTime } from '../times';

const SERVER_FAULT = 500;

const isRefusal = (failure: unknown) =>
  failure instanceof RefusedError && (failure.status ?? SERVER_FAULT) < SERVER_FAULT;

interface BookingInput {
  schedules: readonly ScheduleForBooking[];
  /** Sent by a form that comes back since its save has failed. */
  sentBefore?: AppointmentRequest;
}

/**
 * Books a new visit and gives its id. Where no answer came it may be booked all the same: the next try
 * looks for it first, and changes it if need be, so that nobody is booked twice.
 */
export function useBooking({ schedules, sentBefore }: BookingInput) {
  const { action: create } = useMutation(CREATE_APPOINTMENT);
  const { action: update } = useMutation(UPDATE_APPOINTMENT);
  const [askForVisits] = useLazyQuery(GET_APPOINTMENTS_FOR_DATE_TIME);
  const unanswered = useRef(sentBefore);
  const bookedId = useRef<number>(undefined);

  async function find({ patientId, scheduleId, startDateTime, services }: AppointmentRequest) {
    const { start, end = start } = getTimes(startDateTime, services);
    const scheduleOwnerId = schedules.find(({ id }) => id === scheduleId)?.userId ?? 0;
    const variables = { start, end, scheduleId, scheduleOwnerId };
    const { data } = await askForVisits({ variables });
    return data?.getAppointmentByDateTime?.events?.find(
      (visit) =>
        visit.patient?.id === patientId &&
        visit.start &&
        toRequestTime(visit.start) === start &&
        !handleStatus(visit.status).isCanceled,
    )?.id;
  }

  return async (input: AppointmentRequest) => {
    const before = unanswered.current;
    if (before) bookedId.current ??= await find(before);
    const appointmentId = bookedId.current;
    if (appointmentId) {
      const recurrentOperationMode = input.recurrentSettings ? 1 : undefined;
      const changed = { ...input, recurrentOperationMode } as const;
      if (!equal(before, input)) await update({ variables: { appointmentId, input: changed } });
      return appointmentId;
    }
    unanswered.current = input;
    try {
      return (await create({ variables: { input } })).data?.appointment?.id;
    } catch (failure) {
      if (isRefusal(failure)) unanswered.current = undefined;
      throw failure;
    }
  };
}

import { equal } from '@wry/equality';
import { useRef, useState } from 'react';

import { handleStatus } from '@/core/appointmentStatus';
import { RefusedError } from '@/core/logger';
import { useLazyQuery, useMutation } from '@/store';
import { CREATE_APPOINTMENT, UPDATE_APPOINTMENT } from '@/store/appointments/mutations';
import { GET_APPOINTMENTS_FOR_DATE_TIME } from '@/store/appointments/queries';
import type { AppointmentRequest } from '@/store/appointments/requestTypes';

import type { SameTime } from '../schedule/SameTimePanel';
import { toRequestTime } from '../times';

const SERVER_FAULT = 500;

const isRefusal = (failure: unknown) =>
  failure instanceof RefusedError && (failure.status ?? SERVER_FAULT) < SERVER_FAULT;

/** A new visit that was sent and perhaps booked, since no answer came. */
interface Booking {
  sent?: AppointmentRequest;
  /** What stood at its time before. */
  before?: SameTime;
  /** Once it was found. */
  id?: number;
}

/** By what was typed, with which a form that was left comes back when its save has failed. */
const bookings = new WeakMap<object, Booking>();

/**
 * Books a new visit and gives its id. Where no answer came the next try looks for the visit first, and
 * changes it if need be, so that nobody is booked twice. A visit that was there before is never taken for it:
 * where the form doesn't know what was there, the visit is sent again.
 */
export function useBooking(draft: object = {}) {
  const { action: create } = useMutation(CREATE_APPOINTMENT);
  const { action: update } = useMutation(UPDATE_APPOINTMENT);
  const [askForVisits] = useLazyQuery(GET_APPOINTMENTS_FOR_DATE_TIME);
  const [booking] = useState<Booking>(() => bookings.get(draft) ?? {});
  const sameTime = useRef<SameTime>(undefined);

  async function find({ sent, before }: Booking) {
    if (!sent || !before) return undefined;
    const { data } = await askForVisits({ variables: before.question });
    return data?.getAppointmentByDateTime?.events?.find(
      ({ id, patient, scheduleId, start, status }) =>
        !before.visitIds.includes(id) &&
        patient?.id === sent.patientId &&
        scheduleId === sent.scheduleId &&
        start &&
        toRequestTime(start) === sent.startDateTime &&
        !handleStatus(status).isCanceled,
    )?.id;
  }

  async function book(typed: object, input: AppointmentRequest) {
    bookings.set(typed, booking);
    // A change whose answer got lost too is sent again in any case.
    const isAsSent = !booking.id && equal(booking.sent, input);
    booking.id ??= await find(booking);
    if (booking.id) {
      const recurrentOperationMode = input.recurrentSettings ? 1 : undefined;
      const changed = { ...input, recurrentOperationMode } as const;
      if (!isAsSent) await update({ variables: { appointmentId: booking.id, input: changed } });
      return booking.id;
    }
    const { start, scheduleId } = sameTime.current?.question ?? {};
    const isKnown = start === input.startDateTime && scheduleId === input.scheduleId;
    booking.before = isKnown ? sameTime.current : undefined;
    booking.sent = input;
    try {
      return (await create({ variables: { input } })).data?.appointment?.id;
    } catch (failure) {
      if (isRefusal(failure)) booking.sent = undefined;
      throw failure;
    }
  }

  return {
    book,
    /** Takes what stands at the chosen time, as the form has just learnt it. */
    noteSameTime(found: SameTime) {
      sameTime.current = found;
    },
  };
}

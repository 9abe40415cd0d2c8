import { equal } from '@wry/equality';
import { useRef } from 'react';

import { handleStatus } from '@/core/appointmentStatus';
import { loc, type TranslationKey } from '@/core/localisation';
import { RefusedError } from '@/core/logger';
import { useLazyQuery } from '@/store';
import type { AppointmentForEdition } from '@/store/appointments/editionTypes';
import { GET_APPOINTMENT_FOR_EDITION } from '@/store/appointments/queries';
import type { AppointmentFormValues, AppointmentRequest } from '@/store/appointments/requestTypes';
import { noteChange } from '@/store/freshness/changes';

import { toRequestTime } from '../times';

const NOT_FOUND = 404;

type Visit = Pick<
  AppointmentFormValues,
  'services' | 'voucher' | 'roomId' | 'communicationChannelId' | 'recurrentSettings' | 'comments'
>;

/** What the form decides: a corrected phone number, say, makes no other visit. */
const readDecisions = (
  visit: Partial<Visit> | AppointmentForEdition,
  start: Date | string | null,
  scheduleId?: number,
) => [
  start && toRequestTime(start),
  scheduleId,
  visit.services?.map(({ id, duration }) => [id, duration]),
  visit.voucher?.id,
  visit.roomId,
  visit.communicationChannelId,
  visit.recurrentSettings,
  visit.comments,
];

const readVisit = (visit: AppointmentForEdition) =>
  readDecisions(visit, visit.startDateTime, visit.schedule?.id);

function tell(text: TranslationKey): never {
  noteChange(['visits']);
  throw new Error(loc.t(text));
}

function explain(failure: unknown): never {
  const isGone = failure instanceof RefusedError && failure.status === NOT_FOUND;
  if (isGone) tell('appointment_deleted_meanwhile');
  throw failure;
}

/**
 * A save replaces the whole visit. The function that this gives throws where somebody else has changed it
 * since the form was opened; who has been told once may replace it.
 */
export function useOthersChange(opened?: AppointmentForEdition) {
  const known = useRef(opened);
  /** A save may have come through though its answer got lost: that was nobody else. */
  const sent = useRef<unknown>(undefined);
  const [ask] = useLazyQuery(GET_APPOINTMENT_FOR_EDITION);

  return async (request: AppointmentRequest) => {
    if (!known.current) return;
    const { data } = await ask({ variables: { id: known.current.id } }).catch(explain);
    const current = data?.AppointmentForEdition;
    if (!current) return;
    if (handleStatus(current.status).isCanceled) tell('appointment_cancelled_meanwhile');
    const now = readVisit(current);
    if (!equal(now, readVisit(known.current)) && !equal(now, sent.current)) {
      known.current = current;
      tell('appointment_changed_meanwhile');
    }
    sent.current = readDecisions(request, request.startDateTime, request.scheduleId);
  };
}

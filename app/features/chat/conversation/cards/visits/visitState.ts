import { handleStatus } from '@/core/appointmentStatus';

import type { MessageVisit } from '../../requests/cardQueries';

export type VisitState = 'rescheduled' | 'cancelled' | 'confirmed' | 'open';

/** A visit that was moved is neither cancelled nor confirmed, whatever its status says. */
export function getVisitState({ status, isRescheduled }: MessageVisit): VisitState {
  const { isCanceled, isConfirmedByPatientOrDoctor } = handleStatus(status);
  if (isRescheduled) return 'rescheduled';
  if (isCanceled) return 'cancelled';
  return isConfirmedByPatientOrDoctor ? 'confirmed' : 'open';
}

export const isOver = (state: VisitState) => state === 'rescheduled' || state === 'cancelled';

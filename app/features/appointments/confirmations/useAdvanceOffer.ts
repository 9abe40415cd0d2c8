import { useState } from 'react';

import { useQuery } from '@/store';
import { HAS_ADVANCEABLE_EVENTS } from '@/store/appointments/queries';
import { FEATURES, usePackaging } from '@/store/packaging';
import { GET_SCHEDULE } from '@/store/schedules/queries';

interface AdvanceOfferInput {
  appointmentId?: number;
  scheduleId?: number | null;
}

/**
 * Whether patients with a later visit can be offered the time that becomes free. Until the user says
 * otherwise it is as the schedule is set, also where they aren't asked.
 */
export function useAdvanceOffer({ appointmentId, scheduleId }: AdvanceOfferInput) {
  const { hasFeatureBySchedule } = usePackaging();
  const schedule = useQuery(GET_SCHEDULE, {
    variables: { scheduleId: scheduleId ?? 0 },
    skip: !scheduleId,
  }).data?.getSchedule;
  const hasLaterVisits = useQuery(HAS_ADVANCEABLE_EVENTS, {
    variables: { appointmentId: appointmentId ?? 0 },
    skip: !appointmentId,
  }).data?.hasAdvanceableEvents?.hasAdvanceableEvents;
  const [chosen, setIsChecked] = useState<boolean>();

  return {
    isOffered:
      hasFeatureBySchedule(FEATURES.ADVANCE_APPOINTMENT, scheduleId) && hasLaterVisits === true,
    isChecked: chosen ?? schedule?.notifyAdvanceAppointment === true,
    setIsChecked,
  };
}

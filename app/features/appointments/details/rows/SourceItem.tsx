/*
 * Marks a visit that was booked online with one row; any other visit has none.
 */
import { loc } from '@/core/localisation';
import { EventFrom } from '@/core/utils/eventFrom';
import type { Appointment } from '@/store/appointments/types';

import { DetailsItem } from './DetailsItem';

/** Visits that the patient has booked online say so. */
export function SourceItem({ appointment }: { appointment: Appointment }) {
  // This check comes first, so a first-time patient whose visit was not booked online gets no row
  // either.
  if (!EventFrom.isBookingOnline(appointment)) return null;
  const { isPatientFirstTime } = appointment;
  // Icon and title follow the same flag and have to change together.
  return (
    <DetailsItem
      icon={isPatientFirstTime ? 'symbols-saas-new-patient' : 'logos-kelvora'}
      title={loc.t(
        isPatientFirstTime ? 'appointment_made_from_first_pacient' : 'appointment_made_from',
      )}
      testID="appointment-made-from"
    />
  );
}

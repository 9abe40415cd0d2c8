/*
 * Turns the opener's params, the visit to edit, if there is one, and the schedules into the values
 * the form starts with.
 */
import { now, parse } from '@/core/dates';
import type { AppointmentFormValues } from '@/store/appointments/requestTypes';

import type { LoadedFormProps } from './AppointmentForm';

/** What the opener proposes, else the edited visit's own, else what is likely. */
export function getInitialValues({
  params,
  appointment,
  schedules,
}: LoadedFormProps): AppointmentFormValues {
  // A proposed time wins over the visit's own, so an edited visit can open already moved.
  const start = params.dateTime ?? appointment?.startDateTime;
  // The visit is spread first, so the fields below replace its own. For the patient the order is
  // reversed: the visit's own beats the one in params.
  return {
    ...appointment,
    patientId: appointment?.patient?.id ?? params.patientId,
    startDateTime: start ? parse(start) : now(),
    scheduleId: params.scheduleId ?? appointment?.schedule?.id ?? schedules[0]?.id,
    isEditing: Boolean(appointment),
    appointmentVoucher: appointment?.voucher,
    services: (appointment?.services ?? []).map((service) => ({
      ...service,
      duration: service.duration ?? 0,
    })),
  };
}

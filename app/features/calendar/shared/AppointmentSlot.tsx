import { useGetColorSchema } from '@/store/colorSchemas';

import { AppointmentCard, type AppointmentSlotProps } from '../slots/AppointmentSlot';

/** A visit's row outside the agenda, which finds the colours by itself. */
export function AppointmentSlot(props: AppointmentSlotProps) {
  const colors = useGetColorSchema(props.appointment.colorSchemaId);
  return <AppointmentCard {...props} colors={colors} />;
}

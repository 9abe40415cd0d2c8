import { useFormContext } from 'react-hook-form';

import type { AppointmentNotifications } from '@/store/appointments/editionTypes';
import type { AppointmentFormValues } from '@/store/appointments/requestTypes';

import { useAppointmentValues } from '../useAppointmentValues';

/** What the patient is sent about the visit. */
export function useNotifications() {
  const { getValues } = useFormContext<AppointmentFormValues>();
  const { notifications, write, propose } = useAppointmentValues('notifications');

  /** Over the present ones: two parts of the form may write before it is drawn again. */
  const withChanges = (changes: Partial<AppointmentNotifications>) => ({
    notifications: { ...getValues('notifications'), ...changes },
  });

  return {
    notifications,
    change: (changes: Partial<AppointmentNotifications>) => write(withChanges(changes)),
    propose: (changes: Partial<AppointmentNotifications>) => propose(withChanges(changes)),
  };
}

import { useFormContext, useWatch } from 'react-hook-form';

import { usePropose } from '@/design-system/forms/Form';
import { useWrite } from '@/design-system/forms/useValues';
import type { AppointmentFormValues } from '@/store/appointments/requestTypes';

/** The named values of the form. A change of any other one draws nothing anew, as typing comments. */
export function useAppointmentValues<Name extends keyof AppointmentFormValues>(...names: Name[]) {
  const { control } = useFormContext<AppointmentFormValues>();
  const values = useWatch({
    control,
    compute: (all: AppointmentFormValues) =>
      Object.fromEntries(names.map((name) => [name, all[name]])) as Pick<
        AppointmentFormValues,
        Name
      >,
  });
  const write = useWrite<AppointmentFormValues>();
  const propose = usePropose();
  return {
    ...values,
    write,
    /** For what the form chooses by itself: a form that holds nothing else may be closed. */
    propose(changes: Partial<AppointmentFormValues>) {
      propose(changes);
      write(changes);
    },
  };
}

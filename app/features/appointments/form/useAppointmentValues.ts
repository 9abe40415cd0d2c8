import { useFormContext, useWatch } from 'react-hook-form';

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
  return {
    ...values,
    write: useWrite<AppointmentFormValues>(),
    /** For what the form chooses by itself: a form that holds nothing else may be closed. */
    propose: useWrite<AppointmentFormValues>({ shouldDirty: false }),
  };
}

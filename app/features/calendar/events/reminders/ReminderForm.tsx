/*
 * Hosts the reminder form and the patient list as two pages inside one `Form`. `useReminderForm`
 * owns the values and the saving, and the pages only reach into them.
 */
import { NavigationContainer } from '@/components/sheets/frames/NavigationContainer';
import { Form } from '@/design-system/forms/Form';

import { SelectPatientList } from '../patients/SelectPatientList';
import { REMINDER_DETAILS, REMINDER_FORM_FIELDS, SELECT_PATIENT_LIST } from '../views';
import { FormFields } from './FormFields';
import { type ReminderFormProps, useReminderForm } from './useReminderForm';

const views = [
  { name: REMINDER_FORM_FIELDS, component: FormFields },
  { name: SELECT_PATIENT_LIST, component: SelectPatientList },
];

/** Its pages work on one form, so that what was typed outlasts the choice of a patient. */
export function ReminderForm({ reminder, switchView }: ReminderFormProps) {
  const { form } = useReminderForm({ reminder, switchView });
  // This `switchView` changes the views of the sheet, not the pages of the form. A reminder
  // without an id has no details to go back to.
  const goBack = () => switchView(REMINDER_DETAILS, { id: reminder?.id });

  return (
    <Form form={form}>
      <NavigationContainer
        views={views}
        globalParams={{ onGoBack: reminder?.id ? goBack : undefined }}
      />
    </Form>
  );
}

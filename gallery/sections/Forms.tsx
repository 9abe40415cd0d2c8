/*
 * Binds one field of each kind to a form and shows the submitted values as JSON in a toast. The
 * fields get no value or handler here: each names a key of Values, and useForm holds the defaults
 * and the validation for all of them.
 */
import { emitToast as toast } from '@/core/toastChannel';
import {
  FormCheckboxField,
  FormRadioGroupField,
  FormSelectField,
  FormSwitchField,
} from '@/design-system/forms/choiceFields';
import { Form } from '@/design-system/forms/Form';
import { FormButton } from '@/design-system/forms/FormButton';
import { FormInputField } from '@/design-system/forms/FormInputField';
import { useForm } from '@/design-system/forms/useForm';

import { Sample } from '../Sample';

interface Values {
  name: string;
  email: string;
  /**
   * Optional in the type because nothing is chosen at the start, yet validate does ask for a
   * reason.
   */
  reason?: string;
  place?: string;
  isFirst: boolean;
  hasConsent: boolean;
}

/**
 * Serves both the select and the radio group.
 */
const options = [
  { value: 'pain', label: 'Pain' },
  { value: 'control', label: 'Control visit' },
];

/**
 * An undefined entry means that the field is fine. The defaults fail on all four checks, and "a@"
 * already passes as an e-mail. The place isn't checked.
 */
const validate = ({ name, email, reason, hasConsent }: Values) => ({
  name: name ? undefined : 'This field is required',
  email: email.includes('@') ? undefined : 'This is no e-mail address',
  reason: reason ? undefined : 'Choose a reason',
  hasConsent: hasConsent ? undefined : 'Needed',
});

export function Forms() {
  // No default for reason and place: they start undefined, and JSON.stringify leaves out such
  // keys.
  const form = useForm<Values>({
    defaultValues: { name: '', email: '', isFirst: true, hasConsent: false },
    validate,
  });
  return (
    <Form form={form} onSubmit={(values) => toast({ message: JSON.stringify(values) })}>
      <Sample title="Bound to a form by name">
        <FormInputField name="name" label="Name" testID="name" />
        <FormInputField name="email" label="E-mail" testID="email" last />
        <FormSelectField
          name="reason"
          label="Reason"
          testID="reason"
          options={options}
          valueExtractor={({ value }) => value}
          labelExtractor={({ label }) => label}
        />
        <FormRadioGroupField name="place" items={options} />
        <FormSwitchField name="isFirst" label="First visit" testID="isFirst" />
        <FormCheckboxField name="hasConsent" label="Consent" testID="hasConsent" />
        <FormButton testID="submit">Save</FormButton>
      </Sample>
    </Form>
  );
}

/*
 * Shows the shared input controls in their states: with labels, errors and hints, disabled,
 * loading or clearable. Radio fields and switches get small wrappers that hold their value, so
 * that they react to a press. The last sample binds fields to a form by name, and submitting it
 * shows the collected values as JSON in a toast.
 */
import { type ComponentProps, useState } from 'react';
import { FormRow } from '@/components/inputs/FormRow';
import { FormCheckboxField, FormHeaderButton, FormTextField } from '@/components/inputs/formFields';
import { InputButton } from '@/components/inputs/InputButton';
import { InputValue } from '@/components/inputs/InputValue';
import { RadioField } from '@/components/inputs/RadioField';
import { Switch } from '@/components/inputs/Switch';
import { TextField } from '@/components/inputs/TextField';
import { emitToast as toast } from '@/core/toastChannel';
import { Form } from '@/design-system/forms/Form';
import { useForm } from '@/design-system/forms/useForm';

import { Sample } from '../Sample';

/**
 * The keys are the names by which the bound fields find their values, so renaming one means
 * renaming it in the defaults and in the field's name too.
 */
interface Values {
  name: string;
  notes: string;
  isUrgent: boolean;
}

function BoundFields() {
  const form = useForm<Values>({
    defaultValues: { name: '', notes: '', isUrgent: false },
    // Only the name is checked. An undefined entry means no error; a name of one space is truthy
    // and therefore passes.
    validate: ({ name }) => ({ name: name ? undefined : 'This field is required' }),
  });
  return (
    <Form form={form} onSubmit={(values) => toast({ message: JSON.stringify(values) })}>
      <Sample title="Bound to a form by name">
        <FormTextField name="name" label="Title" testID="bound-name" />
        <FormTextField name="notes" label="Notes" last submissionError="Refused by the server" />
        <FormCheckboxField name="isUrgent" label="Urgent" />
        <FormHeaderButton testID="bound-save">Save</FormHeaderButton>
      </Sample>
    </Form>
  );
}

/**
 * Keeps the value that the field shows. The value prop is taken out of the rest, so the spread
 * can't overwrite the state, but an onValueChange from the caller would replace the setter and the
 * field would stay as it is.
 */
function Radio({ value: start, ...rest }: ComponentProps<typeof RadioField>) {
  // Read on the first render only; a later change of the prop has no effect.
  const [value, setValue] = useState(start);
  return <RadioField value={value} onValueChange={setValue} {...rest} />;
}

/**
 * Does for a switch what Radio does for a radio field; without a value the state starts as
 * undefined.
 */
function Toggle({ value: start, ...rest }: ComponentProps<typeof Switch>) {
  const [value, setValue] = useState(start);
  return <Switch value={value} onValueChange={setValue} {...rest} />;
}

/**
 * The bare value attribute means true, so "Never" starts chosen and "On a date" doesn't. Each
 * radio has a state of its own: choosing one leaves the other as it was.
 */
export function SharedInputs() {
  return (
    <>
      <Sample title="Text fields">
        <FormRow>
          <TextField label="First name" testID="shared-name" />
        </FormRow>
        <TextField label="Phone" value="612 345 678" clearable iconName="action-phone" />
        <TextField label="E-mail" value="amelia@" error="This is no e-mail address" />
        <TextField label="Price" hint="Without tax" error="Missing" />
        <TextField label="Disabled" value="Fixed" disabled clearable />
        <TextField label="Comments" multiline value={'Two lines\nof text'} />
        <TextField placeholder="Search" iconName="action-search" clearable />
        <TextField label="A label that is so long that it can't stand on one line of the field" />
      </Sample>
      <Sample title="Buttons that look like inputs">
        <InputButton label="Address">
          <InputValue>Calle Mayor 1</InputValue>
        </InputButton>
        <InputButton>
          <InputValue>Without a label</InputValue>
        </InputButton>
        <InputButton label="Address" hasError>
          <InputValue>With an error</InputValue>
        </InputButton>
        <InputButton label="Address" disabled hasCaret={false}>
          <InputValue>Disabled</InputValue>
        </InputButton>
      </Sample>
      <Sample title="Radio fields">
        <Radio label="Never" value />
        <Radio label="On a date" />
      </Sample>
      <Sample title="Switches">
        <Toggle label="Send a reminder" testID="switch" />
        <Toggle label="Video consultation" value infoContent="The patient gets a link by e-mail." />
        <Toggle label="Being saved" loading />
        <Toggle label="A label that is longer than half of the window" value disabled />
      </Sample>
      <BoundFields />
    </>
  );
}

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { FormCheckboxField, FormRadioGroupField } from '@/design-system/forms/choiceFields';
import { Form, validateWith } from '@/design-system/forms/Form';
import { FormButton } from '@/design-system/forms/FormButton';
import { FormInputField } from '@/design-system/forms/FormInputField';
import { QvButton } from '../QvButton';

interface Values {
  patient: { name: string };
  hasConsent: boolean;
}

const onSubmit = jest.fn();

function Sample() {
  const form = useForm<Values>({
    mode: 'all',
    defaultValues: { patient: { name: '' }, hasConsent: false },
    resolver: validateWith(({ patient, hasConsent }) => ({
      'patient.name': patient.name ? undefined : 'Name missing',
      hasConsent: hasConsent ? undefined : 'Consent missing',
    })),
  });
  return (
    <Form form={form} onSubmit={(values) => onSubmit(values)}>
      <FormInputField name="patient.name" testID="name" last />
      <FormCheckboxField name="hasConsent" testID="consent" />
      <FormButton testID="save">Save</FormButton>
    </Form>
  );
}

const event = (id: string, name: string, value?: unknown) =>
  act(async () => {
    fireEvent(screen.getByTestId(id), name, value);
  });

function Choice() {
  const form = useForm();
  return (
    <Form form={form} onSubmit={onSubmit}>
      <FormRadioGroupField name="place" items={[{ value: 'home', label: 'At home' }]} />
      <QvButton testID="reset" onPress={() => form.reset()} />
    </Form>
  );
}

test('a choice without a start value goes when the form is reset', async () => {
  render(<Choice />);
  fireEvent.press(screen.getByRole('radio'));
  expect(screen.getByRole('radio')).toBeChecked();
  await event('reset', 'press');
  expect(screen.getByRole('radio')).not.toBeChecked();
});

test('an error shows once the field has been left, and goes with its cause', async () => {
  render(<Sample />);
  await event('name', 'changeText', 'A');
  await event('name', 'changeText', '');
  expect(screen.queryByText('Name missing')).toBeNull();
  await event('name', 'blur');
  expect(screen.getByText('Name missing')).toBeTruthy();
  await event('name', 'changeText', 'A');
  expect(screen.queryByText('Name missing')).toBeNull();
});

test('an attempt to submit shows every error; a valid form is handed over once', async () => {
  render(<Sample />);
  await event('name', 'submitEditing');
  expect(screen.getByText('Name missing')).toBeTruthy();
  expect(screen.getByTestId('save')).toBeDisabled();

  await event('name', 'changeText', 'Amelia');
  await event('consent', 'press');
  await event('save', 'press');
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(onSubmit).toHaveBeenCalledWith({ patient: { name: 'Amelia' }, hasConsent: true });
});

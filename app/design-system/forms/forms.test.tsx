/*
 * Runs the form hooks and fields together through rendered sample forms, checking when errors
 * appear and vanish, what is handed over at a submission, and how newer answers and resets treat
 * what was entered. Most events go through `event`, which waits for the form's asynchronous checks
 * to settle before anything is asserted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { QvButton } from '../QvButton';
import { FormCheckboxField, FormRadioGroupField } from './choiceFields';
import { Form } from './Form';
import { FormButton } from './FormButton';
import { FormInputField } from './FormInputField';
import { setErrors, useForm } from './useForm';

interface Values {
  patient: { name: string };
  hasConsent: boolean;
}

/**
 * Shared by the tests and not cleared here: a submission through it in an earlier test would add
 * to the count expected below, unless mocks are cleared between tests.
 */
const onSubmit = jest.fn();

function Sample() {
  const form = useForm<Values>({
    defaultValues: { patient: { name: '' }, hasConsent: false },
    // The dotted key ends up as a nested error, where the field of the same name looks for it; an
    // undefined message counts as no error.
    validate: ({ patient, hasConsent }) => ({
      'patient.name': patient.name ? undefined : 'Name missing',
      hasConsent: hasConsent ? undefined : 'Consent missing',
    }),
  });
  // The arrow function drops the second argument that the library passes along, so the mock
  // records the values alone.
  return (
    <Form form={form} onSubmit={(values) => onSubmit(values)}>
      <FormInputField name="patient.name" testID="name" last />
      <FormCheckboxField name="hasConsent" testID="consent" />
      <FormButton testID="save">Save</FormButton>
    </Form>
  );
}

/**
 * `name` is the event without its "on": `changeText` calls `onChangeText`. An async `act` also
 * waits for the updates that follow from promises.
 */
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

// The reset leaves the value undefined, which the field passes on as null; that keeps the group
// controlled, so it can't hold on to its old choice.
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
  // The error exists by now, but the field is neither touched nor the form submitted, so
  // `useField` holds it back.
  expect(screen.queryByText('Name missing')).toBeNull();
  await event('name', 'blur');
  expect(screen.getByText('Name missing')).toBeTruthy();
  await event('name', 'changeText', 'A');
  expect(screen.queryByText('Name missing')).toBeNull();
});

test('an attempt to submit shows every error; a valid form is handed over once', async () => {
  render(<Sample />);
  // The name field is marked `last`, so the keyboard's submit key submits the form. Its error
  // shows although the field was never left.
  await event('name', 'submitEditing');
  expect(screen.getByText('Name missing')).toBeTruthy();
  expect(screen.getByTestId('save')).toBeDisabled();

  await event('name', 'changeText', 'Amelia');
  await event('consent', 'press');
  await event('save', 'press');
  // One call also proves that the refused first attempt handed nothing over.
  expect(onSubmit).toHaveBeenCalledTimes(1);
  expect(onSubmit).toHaveBeenCalledWith({ patient: { name: 'Amelia' }, hasConsent: true });
});

/**
 * Stands for a form whose answer arrives after the first render; its submit handler plays a server
 * that refuses the phone number.
 */
function Followed({ answer }: { answer?: { name: string; phone: string } }) {
  const form = useForm({ values: answer, defaultValues: { name: '', phone: '' } });
  return (
    <Form form={form} onSubmit={() => setErrors(form, { phone: 'No such number' })}>
      <FormInputField name="name" testID="name" />
      <FormInputField name="phone" testID="phone" last />
    </Form>
  );
}

// "Eva" makes the name dirty, so both resets keep it. The phone goes from '' to '1' to '2', which
// shows that a value taken from an answer doesn't count as typed.
test('a newer answer leaves alone what the user has typed', async () => {
  const { rerender } = render(<Followed />);
  await event('name', 'changeText', 'Eva');
  await act(async () => rerender(<Followed answer={{ name: 'Ana', phone: '1' }} />));
  expect(screen.getByTestId('phone')).toHaveDisplayValue('1');
  await act(async () => rerender(<Followed answer={{ name: 'Ana', phone: '2' }} />));
  expect(screen.getByTestId('name')).toHaveDisplayValue('Eva');
  expect(screen.getByTestId('phone')).toHaveDisplayValue('2');
});

test("a server's refusal shows at its field until that changes, and blocks no other try", async () => {
  render(<Followed />);
  await event('phone', 'submitEditing');
  expect(screen.getByText('No such number')).toBeTruthy();
  // The change triggers a new check, which finds nothing and so removes the error that was set by
  // hand.
  await event('phone', 'changeText', '3');
  expect(screen.queryByText('No such number')).toBeNull();
});

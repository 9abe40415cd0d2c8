/*
 * Checks `TextField` on its own, then inside a form. The first two tests deal with who owns the
 * text: the field keeps what was typed, yet takes a value that comes from elsewhere. The last one
 * follows a form's field through blur, typing and two submissions, to see which error it shows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Form } from '@/design-system/forms/Form';
import { useForm } from '@/design-system/forms/useForm';

import { FormHeaderButton, FormTextField } from './formFields';
import { TextField } from './TextField';

/**
 * A query gives null for a missing glyph, where `getByTestId` would throw; the first test expects
 * it to be absent too.
 */
const clearGlyph = () => screen.queryByTestId('action-negative-filled');

test('the clear glyph empties the field and tells so; a disabled field keeps its text', () => {
  const onChangeText = jest.fn();
  // No `value` is passed, so the typed "a" has to survive both rerenders within the field itself.
  const field = (disabled: boolean) => (
    <TextField clearable disabled={disabled} testID="field" onChangeText={onChangeText} />
  );
  const { rerender } = render(field(false));
  expect(clearGlyph()).toBeNull();
  fireEvent.changeText(screen.getByTestId('field'), 'a');
  rerender(field(true));
  expect(clearGlyph()).toBeNull();
  rerender(field(false));
  fireEvent.press(screen.getByTestId('action-negative-filled'));
  expect(screen.getByTestId('field')).toHaveDisplayValue('');
  expect(onChangeText).toHaveBeenLastCalledWith('');
  expect(clearGlyph()).toBeNull();
});

test('a later value shows, while late echoes of what was typed change nothing', () => {
  const { rerender } = render(<TextField testID="field" value="" />);
  const type = (text: string) => fireEvent.changeText(screen.getByTestId('field'), text);
  const own = (value: string) => rerender(<TextField testID="field" value={value} />);
  const shown = () => screen.getByTestId('field').props.value;

  type('a');
  type('ab');
  // The owner answers the first key press after the second was typed. Taking "a" over would lose
  // the "b".
  own('a');
  expect(shown()).toBe('ab');
  own('ab');
  type('abc');
  // This text was never typed, so it isn't an echo and replaces "abc".
  own('From a template');
  expect(shown()).toBe('From a template');
  own('');
  expect(shown()).toBe('');
});

/**
 * Shared by the whole module and not reset, so its calls add up; one test uses it.
 */
const onSubmit = jest.fn();

function Sample() {
  const form = useForm({
    defaultValues: { name: '' },
    validate: ({ name }) => ({ name: name ? undefined : 'Name missing' }),
  });
  return (
    <Form form={form} onSubmit={(values) => onSubmit(values)}>
      <FormTextField name="name" testID="name" submissionError="Refused" last />
      <FormHeaderButton testID="save">Save</FormHeaderButton>
    </Form>
  );
}

test("a form's field shows its own error once left, else the last submission's", async () => {
  // The async `act` also waits for promises that the event sets off, so the assertions see the
  // settled form.
  const send = (id: string, event: string, value?: string) =>
    act(async () => {
      fireEvent(screen.getByTestId(id), event, value);
    });
  render(<Sample />);
  expect(screen.getByText('Refused')).toBeTruthy();
  await send('name', 'blur');
  expect(screen.getByText('Name missing')).toBeTruthy();
  expect(screen.getByTestId('save')).toBeDisabled();

  // A name makes the field's own error go away, which brings the submission's error back.
  await send('name', 'changeText', 'Amelia');
  expect(screen.getByText('Refused')).toBeTruthy();
  await send('name', 'submitEditing');
  await send('save', 'press');
  // One call comes from the keyboard's submit on the last field, the other from the header button.
  expect(onSubmit.mock.calls).toEqual([[{ name: 'Amelia' }], [{ name: 'Amelia' }]]);
});
